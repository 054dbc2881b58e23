#pragma once

#include "engine/base/Date.h"
#include "social/club/ClubTypes.h"
#include "user/GameMoney.h"

namespace Club {

/// The ids of the pictures and colours that make up a club's emblem; 0 means none.
struct Emblem {
  /// Packs the four ids into one number, with `iconID` in its lowest byte.
  int emblemKey() const { return iconID | designID << 8 | designColorID << 16 | skinID << 24; }
  void SetEmblemKey(int key) { *this = {uint8_t(key), uint8_t(key >> 8), uint8_t(key >> 16), uint8_t(key >> 24)}; }
  /// Clears the emblem, except for its background (`skinID`).
  void Reset() { *this = {.skinID = skinID}; }

  uint8_t iconID = 0, designID = 0, designColorID = 0, skinID = 0;
};

/// One club.
struct ClubBase {
  bool isJoin() const { return clubKey > 0; }
  int64_t clubPoint() const { return clubMoney.current(); }
  void SetClubPoint(int64_t value) {
    clubMoney.SetPreviousValue();
    clubMoney.SetValue(value);
  }

  void Clear();
  /// Fills in the figures of a club that the user is founding.
  void SetDefault();
  /// Returns a copy for the user to edit, without the club's division.
  ClubBase Clone() const;

  int clubKey = 0;
  std::string clubName, description;
  JoinType joinType = JoinType::Signup;
  AccessType accessType = AccessType::Public;
  uint8_t level = 0;
  int teampower = 0;
  uint32_t curMemberCnt = 0, maxMemberCnt = 0;
  GameMoney::Point clubMoney;
  int64_t actionPoint = 0, clubExp = 0;
  Emblem emblem;
  DateTime createTime = DateTime::Now();
  uint8_t nationNO = 0;
  /// Below 1 for an unranked club.
  int ranking = 0;
  int division = 0;
};

}  // namespace Club
