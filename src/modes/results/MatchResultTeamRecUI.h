#pragma once

#include "cards/records/TeamRecord.h"
#include "ui/screens/UIBase.h"
#include "ui/text/StringUIs.h"

/// The most notable things that a team's players did in a match.
class MatchResultTeamRecUI : public UIBase {
 public:
  // These name a statistic, the three best players in it, and how many others have an entry; empty if nobody has.
  static std::string GetPitcherMainRecord(const TeamRecord& record, PitcherRecord::Type type);
  static std::string GetBatterMainRecord(const TeamRecord& record, BatterRecord::Type type);

  /// Appends something like "and 2 more"; returns the text unchanged if there are no others.
  static std::string AndMore(const std::string& text, int others);

  void Describe(Fields& f) override;
  void Apply(StringId title, const TeamRecord& record);

 private:
  Ref<Label> label_title;
  Unit::StringUIs unit_records;
};
