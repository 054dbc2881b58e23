#pragma once

// The kinds of tutorial, their steps, and the cards that they use.

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"
#include "menu/tutorial/TutorialKind.h"

struct TutorialInfoData {
  TutorialKind type = TutorialKind::NONE;
  /// What the server pays when the user completes the tutorial for the first time.
  int RewardItem = 0, RewardItemValue = 0;
  int AutoComplete = 0, Title = 0;
};

class TutorialInfoTBL : public KeyedTable<TutorialInfoTBL, TutorialInfoData, &TutorialInfoData::type> {
  TutorialInfoData ReadRow(const Row& row) override;
};

struct TutorialCompleteData {
  int Count = 0, RewardItem = 0, RewardItemValue = 0;
};

/// The extra rewards for having completed `Count` tutorials.
class TutorialCompleteRewardTBL : public ListTable<TutorialCompleteRewardTBL, TutorialCompleteData> {
  TutorialCompleteData ReadRow(const Row& row) override { return {row.Int(0), row.Int(1), row.Int(2)}; }
};

struct TutorialStepData {
  /// A tap anywhere answers a box. It doesn't answer a hint: the user has to touch the control that the hint explains.
  enum class Layout { Box, Hint };
  struct Marker {
    /// A value below `kFrame` is a pointer, rotated by that many quarter turns.
    static constexpr int kNone = -1, kFrame = 4, kSprite = 5;
    int imageType = kNone;
    Vec2 place{0};
  };

  TutorialKind kind = TutorialKind::NONE;
  int Number = 0;
  bool Active = false;
  StringId nString;
  Layout type = Layout::Box;
  Vec2 typePos{0};
  std::array<Marker, 2> markers;
  Vec2 frameSize{0};
  /// If true, a tap runs the tutorial's next action; otherwise a tap shows the next step.
  bool action = false;
  /// The corner from which the first marker's place is measured. From 0: bottom left, bottom right, top left, top
  /// right; -1 is the centre.
  int anchor = -1;
  std::string spriteName;
};

class TutorialStepTBL : public ListTable<TutorialStepTBL, TutorialStepData> {
 public:
  static auto GetData(TutorialKind kind) {
    return FindRows([&](const TutorialStepData& step) { return step.Active && step.kind == kind; });
  }

 private:
  TutorialStepData ReadRow(const Row& row) override;
};

struct TutorialRosterLineupData {
  static constexpr int kLineup = 1, kReserve = 2;
  int RosterType = kLineup, PlayerUID = 0;
  /// Counts from 1.
  int DHBattingOrder = 0;
  PlayerPosition DHPosition = PlayerPosition::DH;
};

class TutorialRosterLineupTBL : public ListTable<TutorialRosterLineupTBL, TutorialRosterLineupData> {
  TutorialRosterLineupData ReadRow(const Row& row) override;
};

struct TutorialEnchantData {
  int PlayerID = 0;
};

/// The card to enchant, then a material for each attempt.
class TutorialEnchantTBL : public ListTable<TutorialEnchantTBL, TutorialEnchantData> {
  TutorialEnchantData ReadRow(const Row& row) override { return {row.Int(0)}; }
};
