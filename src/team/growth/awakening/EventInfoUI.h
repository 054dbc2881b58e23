#pragma once

#include "ui/screens/UIBase.h"

/// Lists by how much the running events raise the awakening experience of each kind of card.
class EventInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  bool Shuts() override;
  void Open();
  void Close();

 private:
  Ref<Object> grid, cellTemplate;
};
