#pragma once

#include "ui/screens/UIBase.h"

class Label;

/// A tag that says what is special about a thing: an event, or a sale.
class EventTagUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// 1 marks an event, 2 a sale; 0 hides the tag.
  void Apply(int tag);

 private:
  Ref<Label> label_Tag;
};
