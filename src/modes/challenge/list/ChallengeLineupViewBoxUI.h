#pragma once

#include "team/lineupview/LineupViewBoxUI.h"

class Label;
class Sprite;
class VersusRateRecordsInfoUI;
namespace Challenge {
struct ListInfo;
}

/// The user's own lineup with their versus record, or a challenge's lineup with how often it was played and beaten.
class ChallengeLineupViewBoxUI : public LineupViewBoxUI {
 public:
  /// Shows the user's roster for the next challenge.
  static Ref<ChallengeLineupViewBoxUI> Open();
  /// Shows the team of the challenge that was selected last.
  static Ref<ChallengeLineupViewBoxUI> Open(Ptr<UserRosterInfo> opponent);

  void Describe(Fields& f) override;
  void Apply(int rosterNo) override;

 private:
  static Ref<ChallengeLineupViewBoxUI> Show(int rosterNo, Ptr<UserRosterInfo> opponent, Ptr<Challenge::ListInfo> entry);

  void RefreshUI() override;
  int shownTeamID() const;
  void ShowChallenge();

  /// Null for the user's own team.
  Ptr<Challenge::ListInfo> listInfo;
  Ref<Object> go_ChallengeInfo, buttonEx_MoveChangeLineup;
  Ref<Sprite> sprite_PlayType;
  Ref<Label> label_PlayType, label_RankType, label_ChallengeUserCount, label_ClearUserCount;
  Ref<VersusRateRecordsInfoUI> uiRateRecordsInfo;
};
