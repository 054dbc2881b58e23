#pragma once

#include "league/tables/TeamCreateNationTBL.h"
#include "social/club/create/ClubCreateBoxUI.h"

class GameObjectPool;
class ScrollView;
class Toggle;

/// Chooses the nation of a club, one continent at a time.
class ClubCreateNationUI : public ClubCreateBoxUI::IState {
 public:
  void Describe(Fields& f) override;
  void OnEnter(ClubBoxBaseFrameUI& boxUI, const Club::ClubBase& club) override;
  void Adjust(Club::ClubBase& club) override { club.nationNO = uint8_t(nationID); }
  void OnToggle();

 private:
  void ShowContinent(TeamNationData::continent continent);
  void Select(int id);

  /// One for each continent, beginning with `NA`.
  std::vector<Ref<Toggle>> toggle;
  Ref<GameObjectPool> pool;
  Ref<ScrollView> scroll;
  int nationID = 0;
};
