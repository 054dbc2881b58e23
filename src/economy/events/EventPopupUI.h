#pragma once

#include "economy/events/EventPopupData.h"
#include "ui/boxes/PopupUI.h"

class Button;
class Label;
class ScrollView;
class Toggle;
class WrapContent;

/// Shows the running events under one tab and the upcoming ones under the other. Opening a tab asks the server again.
class EventPopupUI : public PopupUI {
 public:
  static void Open(const EventPopupList& list);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void Apply(const EventPopupList& list);
  void OnClickEventPopup(int index);
  void OnClickLink();
  void OnClickToggle();

  /// The tabs of the running and of the upcoming events.
  std::vector<Ref<Toggle>> toggle_btn;
  Ref<Object> goCenter, label_None;
  Ref<ScrollView> eventSV;
  Ref<WrapContent> eventGrid;
  Ref<Label> label_Title, label_RemainTime, label_Desc;
  Ref<Button> btn_Link;
  std::vector<EventPopupData> events;
  int selected = 0;
};
