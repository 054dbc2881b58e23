#pragma once

#include "league/MatchTypes.h"

class Label;

/// The runs of the last nine innings, and each club's runs, hits and errors, on the stadium's scoreboard.
class StadiumLineScore : public Component {
 public:
  void Describe(Fields& f) override;
  void Refresh();

  Ref<Object> heading, away, home;
  /// The template of the rows' cells.
  Ref<Label> cell;

 private:
  void ShowSide(Object& row, Match::FieldType side, int firstInning) const;
  /// `texts` are a name, nine innings and three totals.
  void Fill(Object& row, const std::vector<std::string>& texts, const Color& inningColor,
            const Color& totalColor) const;
};
