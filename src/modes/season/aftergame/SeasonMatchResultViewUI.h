#pragma once

#include "modes/results/MatchResultGroupUI.h"

class Button;
class PlayerBase;
class SeasonManager;
namespace Season {
class MatchPlay;
}

/// The first page after a game: the score, the pitchers of record and the highlights of the user's team.
class SeasonMatchResultViewUI : public MatchResultGroupUI {
 public:
  void Describe(Fields& f) override;

  /// False if the user has no finished game.
  bool Apply(const SeasonManager& seasonMgr);

  Callback<> onClickNext;

 private:
  bool isHome() const;
  void OnClickOtherMatchRecord();
  void OnClickGameRecord();
  void OnClickNext();

  Ref<Button> Btn_OtherGames;
  Ptr<Season::MatchPlay> game;
  /// The game's most valuable player; null if he is not the user's.
  Ptr<PlayerBase> mvp;
  int roundNo = 0;
};
