#pragma once

#include "ui/boxes/PopupUI.h"

/// Lists by how much the running events raise the awakening experience of each kind of card.
class EventInfoUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  void Open();

 private:
  Ref<Object> grid, cellTemplate;
};
