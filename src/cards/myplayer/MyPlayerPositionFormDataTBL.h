#pragma once

#include "app/tables/Table.h"
#include "cards/myplayer/MyPlayerBase.h"

struct MyPlayerPositionFormData {
  bool isChoosable() const;
  bool isLeft() const;
  /// Whether the row is for a player who throws or bats with these hands.
  bool Suits(MyPlayerBase::PitcherType pitcherHand, MyPlayerBase::BatterType batterHand) const;

  /// 1 for pitchers, 2 for fielders.
  int playerPosition = 0;
  /// Forms 1 to 3 are motions for the 3D view. Those from 4 on are the deliveries and stances from which the user can
  /// choose.
  int playerForm = 0;
  /// The code that the player's card keeps. Its last two digits stand for the hand.
  int subSection = 0;
  /// The path of the motion.
  std::string subSectionID;
  StringId stringNum;
};

/// The deliveries and batting stances for user-created players. After each right-handed row comes the same for
/// left-handers.
class MyPlayerPositionFormDataTBL : public ListTable<MyPlayerPositionFormDataTBL, MyPlayerPositionFormData> {
 public:
  using PitcherType = MyPlayerBase::PitcherType;
  using BatterType = MyPlayerBase::BatterType;

  static constexpr int kFirstChoosable = 4;

  // These find a form that the user can choose, by its code.
  static StringId GetChoiceStringID(int position, int formCode);
  static std::string GetMotionPath(int position, int formCode);
  /// The form's number among those that the user can choose, from 1; `ChargeFormTBL` calls it `formStyle`. -1 for an
  /// unknown form.
  static int GetDefaultConvertFromID(int position, int formCode);

  static int GetDataCount(int position, PitcherType pitcherHand, BatterType batterHand);
  /// The names of the forms, without those of their left-handed versions.
  static std::vector<StringId> GetStringID(int position);
  static const MyPlayerPositionFormData* GetDataIndex(int position, int index, int startNumber, PitcherType pitcherHand,
                                                      BatterType batterHand);
  /// Despite its name, returns the names of the deliveries.
  static std::vector<StringId> PitcherHandStringID();
  /// One of the motions for the 3D view; `motionType` is 1 to 3.
  static const MyPlayerPositionFormData* GetMotionPath(int position, int motionType, PitcherType pitcherHand,
                                                       BatterType batterHand);

 private:
  static const MyPlayerPositionFormData* FindForm(int position, int formCode);
  MyPlayerPositionFormData ReadRow(const Row& row) override;
};
