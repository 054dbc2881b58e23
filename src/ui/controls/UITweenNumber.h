#pragma once

#include "engine/ui/Label.h"

/// Makes a label count from one number to another.
class UITweenNumber : public Component {
 public:
  void Describe(Fields& f) override;
  void AddCompanions() override { object().GetOrAdd<Label>(); }

  /// Counts from the number that the label shows, or from 0 when it shows none.
  void Set(int64_t next, bool isCurrency);
  void Set(int64_t prev, int64_t next, bool isCurrency);
  /// Shows the number at once, with commas between the thousands, `head` before it and `tail` behind it.
  void SetForce(int64_t finish);

  /// How long a count takes, in seconds. More than 1 counts as 1.
  float playTime = 1;
  Ref<Label> label;
  std::string head, tail;

 protected:
  void OnCreate() override;
  void OnUpdate() override;

 private:
  void Show(int64_t value);

  float deltaTime = 0;
  int64_t current = 0, next = 0, increase = 0;
  bool isCurrency = false;
};
