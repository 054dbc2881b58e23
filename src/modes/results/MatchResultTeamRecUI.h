#pragma once

#include "match/simulation/records/TeamRecord.h"
#include "ui/screens/UIBase.h"
#include "ui/text/StringUIs.h"

/// The three most notable things that a team's players did in a match.
class MatchResultTeamRecUI : public UIBase {
 public:
  // The record's name with the three who had most of it, and how many more had any; empty when nobody had.
  static std::string GetPitcherMainRecord(const TeamRecord& record, PitcherRecord::Type type);
  static std::string GetBatterMainRecord(const TeamRecord& record, BatterRecord::Type type);

  /// The text with "and 2 more" behind it, or as it is for none.
  static std::string AndMore(const std::string& text, int others);

  void Describe(Fields& f) override;
  void Apply(StringId title, const TeamRecord& record);

 private:
  Ref<Label> label_title;
  Unit::StringUIs unit_records;
};
