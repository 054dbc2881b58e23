#pragma once

#include "ui/boxes/PopupUI.h"

/// To awaken a card, the user needs experience, which cards and items give. During an event they give more. This lists
/// how much more, for each kind of card to awaken.
class EventInfoUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  void Open();

 private:
  Ref<Object> grid, cellTemplate;
};
