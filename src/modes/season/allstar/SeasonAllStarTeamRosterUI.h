#pragma once

#include "cards/PlayerEnums.h"
#include "ui/screens/UIBase.h"

class CardUI;
class Label;
class PlayerBase;
namespace Match {
class TeamManager;
}
namespace Season {
struct AllStarTeam;
}

/// The card of one all-star, shown at his position on the field.
class SeasonAllStarPlayerItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Ptr<PlayerBase>& player, bool isUsers);

  PlayerPosition position = PlayerPosition::None;

 private:
  Ref<Object> goMyMark;
  Ref<CardUI> playerCard;
  Ref<Label> label_PosName;
};

/// An all-star side's starting nine and its starting pitcher.
class SeasonAllStarTeamRosterUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// False, with nothing changed, if the match has no such team.
  bool Apply(const Season::AllStarTeam& asTeam, const Match::TeamManager& teamMgr);

 private:
  std::vector<Ref<SeasonAllStarPlayerItemUI>> uiPlayers;
};
