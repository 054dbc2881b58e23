#pragma once

#include "cards/records/StreakRecord.h"
#include "ui/screens/UIBase.h"

class Label;

namespace Match {
class Player;
}

/// Shows the streak that a player is on, such as games with a hit, and is hidden when there is none.
class StreakRecordUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override { SetActive(false); }

  void Apply(const Ref<Match::Player>& player, StreakRecord::Type type);
  void SetLabel(StreakRecord::Value value, StreakRecord::Type type);
  static std::string GetText(StreakRecord::Type type, int length);

  Callback<> onClick;

 private:
  void OnClick() { onClick(); }

  Ref<Label> label_Record;
};
