#pragma once

#include "ui/screens/UIBase.h"

/// A line runs under the manager and the cards of a lineup. This is its piece under one card, lit if the card has the
/// manager's play style.
class PlayStyleLineGroupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override { ShowOnly(nullptr); }
  void SetLine(bool isActiveOn) { ShowOnly(isActiveOn ? line_On : line_Off); }
  /// Shows the end of the line, for the last card.
  void SetEndLine(bool isActiveOn) { ShowOnly(isActiveOn ? line_End_On : line_End_Off); }

 private:
  void ShowOnly(const Ref<Object>& shown);

  Ref<Object> line_On, line_Off, line_End_On, line_End_Off;
};
