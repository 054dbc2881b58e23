#pragma once

#include "economy/events/dynamic/DynamicEventManager.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIBase.h"

/// A mark that a screen shows while an event of its type runs.
class DynamicEventUI : public UIBase {
 public:
  void Describe(Fields& f) override { FIELD(eventType); }
  /// Shows the mark for this event. Hides it if the event is over, or null.
  virtual void SetInfo(Ptr<DynamicEvent> data) = 0;

  DynamicEvent::Type eventType = DynamicEvent::Type::None;

 protected:
  void OnStart() override { DynamicEventManager::Inst().UI_AddEventData(this); }
  void OnDestroy() override { DynamicEventManager::Inst().UI_RemoveEventData(this); }
};
