#pragma once

#include "ui/boxes/PopupUI.h"

/// An awakening needs experience, which running events can raise. Lists by how much, for each kind of card.
class EventInfoUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  void Open();

 private:
  Ref<Object> grid, cellTemplate;
};
