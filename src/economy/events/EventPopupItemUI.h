#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct EventPopupData;

/// An event in the popup's list, with an icon for the place to which it leads.
class EventPopupItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Adjust(const EventPopupData& data, bool isSelected);

  Callback<> clickEvent;

 private:
  void OnClickEvent();

  Ref<Label> label_Title;
  Ref<Sprite> sprite_kind;
  Ref<Object> selected;
};
