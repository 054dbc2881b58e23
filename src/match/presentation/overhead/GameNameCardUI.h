#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class GameNameCardItem;
class GameObjectPool;
namespace Match {
class Player;
}

/// The name cards over the players of a match played by hand.
class GameNameCardUI : public PlayScreen {
 public:
  void Describe(Fields& f) override { FIELDS(object_ListRoot, cardTemplate); }
  void Init() override;
  void OnEnter(StateType state) override;

 private:
  bool IsShownIn(StateType state) const override;
  /// Moves the cards after the camera and the players have moved.
  void OnLateUpdate() override;
  void DealCards();
  void AddChild(const Ref<Match::Player>& player);

  Ref<Object> object_ListRoot, cardTemplate;
  Ref<GameObjectPool> goPool;
  std::vector<Ref<GameNameCardItem>> nameCardList;
};
