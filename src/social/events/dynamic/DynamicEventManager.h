#pragma once

#include "social/events/dynamic/DynamicEvent.h"

class DynamicEventUI;

/// The one event of each type that is known, and the widgets that show them.
class DynamicEventManager : public Singleton<DynamicEventManager> {
 public:
  void Initialize();
  void Destroy() { Initialize(); }
  /// Tells the shown widgets whose event is over.
  void Update();

  /// Takes the place of one of the same type.
  void SetEvent(Ptr<DynamicEvent> data);
  void RemoveEventData(DynamicEvent::Type eType) { m_eventList.Remove(eType); }
  /// Null when there is none, or one of another class.
  template <class T = DynamicEvent>
  Ptr<T> GetEventData(DynamicEvent::Type eType) const {
    return m_eventList.Get(eType).template As<T>();
  }

  void UI_Refresh(DynamicEvent::Type eType);
  void UI_AddEventData(const Ref<DynamicEventUI>& ui);
  void UI_RemoveEventData(const Ref<DynamicEventUI>& ui);

 private:
  void Apply(DynamicEventUI& ui) const;

  Map<DynamicEvent::Type, Ptr<DynamicEvent>> m_eventList;
  std::vector<Ref<DynamicEventUI>> m_eventUIList;
};
