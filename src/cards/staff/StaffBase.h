#pragma once

#include "app/helpers/BitFlag.h"
#include "cards/PlayerEnums.h"
#include "cards/staff/StaffTBL.h"

/// One staff card: a manager or coach who raises the stats of the players of the same play style. Some also have a team
/// effect, which helps the user's cards to grow.
class StaffBase {
 public:
  /// Null if the table knows no such staff member.
  static Ptr<StaffBase> BuildCard(int uniqueID, int staffID);
  /// Makes a card that is only shown, and that nobody owns. It is blank if the table knows no such staff member.
  static Ptr<StaffBase> BuildCard(int staffID, PlayStyle playStyle);
  /// A copy that is in no roster.
  Ptr<StaffBase> Clone() const;

  int staffID() const { return row().staffID; }
  int staffNO() const { return row().staffNO; }
  uint8_t grade() const { return row().grade; }
  Staff::Position staffPosition() const { return row().position; }
  int teamNo() const { return row().teamNo; }
  Staff::TeamEffectType teamEffectType() const { return row().teamEffectType; }
  /// In millionths of a percent.
  double teamEffectVal() const { return row().teamEffectValue; }
  StringId teamEffectNameID() const { return row().teamEffectNameID; }
  std::string shortName() const { return row().shortName(); }
  std::string fullName() const { return row().fullName(); }
  std::string firstName() const { return row().firstName(); }
  std::string lastName() const { return row().lastName(); }
  bool isUsable() const { return row().usable != 0; }
  const std::string& photo() const { return row().photoPath; }
  /// Whether the card is good enough for a special effect when the user gets it from a pack.
  bool isGoodCard() const;

  void SetLock(bool value) { isLock = value; }
  /// Ignores values that are not a play style.
  void SetPlayStyle(uint8_t style);
  /// Sets the stats that the table has for the card's style, so set the style first.
  void InitStat();
  /// Adds to a stat. `B_LContact` and `B_RContact` always change together.
  void AddStat(PlayerAddStat statType, int statValue);
  int GetStatValue(PlayerAddStat type) const { return AtOrEmpty(addStatus, type); }

  void OnActiveRoster(int rosterNo) { rosterFlag.Active(rosterNo); }
  void OnRemoveRoster(int rosterNo) { rosterFlag.Remove(rosterNo); }
  void OnClearRoster() { rosterFlag.Clear(); }
  bool IsIncludeToRoster() const { return rosterFlag.isActive(); }
  bool IsIncludeToRoster(int rosterNo) const { return rosterFlag.IsActive(rosterNo); }

  int uniqueID = 0;
  Ptr<const StaffData> staffData;
  StatValues addStatus{};
  PlayStyle staffStyle = PlayStyle::None;
  bool isLock = false;
  Bit32Flag rosterFlag;

 private:
  const StaffData& row() const;
};
