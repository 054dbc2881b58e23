/*
 * Declares a component that pairs text ids with labels and fills in the labels when it starts.
 */
#pragma once

#include "ui/screens/UIBase.h"

class Label;

namespace Unit {

/// Labels whose texts the layout names by id.
class StaticLabelUI : public UIBase {
 public:
  struct StaticLabelItem {
    void Describe(Fields& f);
    void Apply() const;
    void Apply(StringId id);

    StringId No;
    Ref<Label> labelText;
  };

  static void Apply(const Ref<StaticLabelUI>& target, int idx, StringId No);

  void Describe(Fields& f) override;
  void Apply();

 protected:
  // Shows the ids held at this moment, so one that the static `Apply` has set before the start is
  // kept.
  void OnStart() override { Apply(); }

 private:
  std::vector<StaticLabelItem> labelStatics;
};

}  // namespace Unit
