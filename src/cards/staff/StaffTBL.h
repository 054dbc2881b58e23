/*
 * Holds the fixed data of each staff member, in rows keyed by `staffID`, and turns the stored
 * names into text when asked.
 */
#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerName.h"
#include "cards/staff/StaffTypes.h"

struct StaffData {
  // The four name methods ask `PlayerName` at each call and return a string of their own.
  std::string shortName() const { return shortNameData.GetString(); }
  std::string fullName() const { return fullNameData.GetString(); }
  std::string firstName() const { return firstNameData.GetString(); }
  std::string lastName() const { return lastNameData.GetString(); }

  // `staffID` is the table's key; `staffNO` is a separate number and must not be used for a
  // lookup.
  int staffNO, staffID;
  Staff::Position position;
  uint8_t grade;
  int teamNo;
  Staff::TeamEffectType teamEffectType;
  double teamEffectValue;
  StringId teamEffectNameID;
  PlayerName shortNameData;
  PlayerName fullNameData;
  PlayerName firstNameData;
  PlayerName lastNameData;
  std::string photoPath;
  uint8_t usable;
  // An id of 0 means no text; `StaffDetailUI` shows a dash for it.
  StringId detailInfoCareer, detailInfoChampionship, detailInfoAdvance;
};

/// The managers and coaches that staff cards show.
class StaffTBL : public KeyedTable<StaffTBL, StaffData, &StaffData::staffID> {
  StaffData ReadRow(const Row& row) override;
};
