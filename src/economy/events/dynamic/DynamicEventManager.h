#pragma once

#include "economy/events/dynamic/DynamicEvent.h"

class DynamicEventUI;

/// Keeps the latest event of each type, such as a free spin of the roulette, and the widgets that show events.
class DynamicEventManager : public Singleton<DynamicEventManager> {
 public:
  void Initialize();
  void Destroy() { Initialize(); }
  /// Updates the visible widgets whose event is over.
  void Update();

  /// Replaces the event of the same type.
  void SetEvent(Ptr<DynamicEvent> data);
  void RemoveEventData(DynamicEvent::Type eType) { m_eventList.Remove(eType); }
  /// Null if there is no event of that type, or if it is not a `T`.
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
