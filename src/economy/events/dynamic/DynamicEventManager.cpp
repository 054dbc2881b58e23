/*
 * Keeps one event per type and pushes it to the registered widgets. A widget gets its event when
 * it registers, on UI_Refresh, and in Update when the event is missing or over. SetEvent only
 * stores, so a new event needs a UI_Refresh to reach widgets already registered.
 */
#include "economy/events/dynamic/DynamicEventManager.h"

#include "app/frame/AccountManagers.h"
#include "economy/events/dynamic/DynamicEventUI.h"

ACCOUNT(DynamicEventManager)

void DynamicEventManager::Initialize() {
  m_eventList.Clear();
  m_eventUIList.clear();
}

void DynamicEventManager::Update() {
  // Loops over a copy, since Apply runs widget code that could add or remove widgets and
  // invalidate the iteration.
  for (const auto& ui : std::vector(m_eventUIList)) {
    if (!ui || !ui->object().activeInHierarchy()) continue;
    auto event = GetEventData(ui->eventType);
    if (!event || !event->IsActive()) Apply(*ui);
  }
}

void DynamicEventManager::SetEvent(Ptr<DynamicEvent> data) {
  // Read before the move below empties the pointer.
  DynamicEvent::Type type = data->type;
  m_eventList.Set(type, std::move(data));
}

void DynamicEventManager::UI_Refresh(DynamicEvent::Type eType) {
  for (const auto& ui : std::vector(m_eventUIList)) {
    if (ui && ui->eventType == eType) Apply(*ui);
  }
}

void DynamicEventManager::UI_AddEventData(const Ref<DynamicEventUI>& ui) {
  m_eventUIList.push_back(ui);
  Apply(*ui);
}

void DynamicEventManager::UI_RemoveEventData(const Ref<DynamicEventUI>& ui) {
  std::erase_if(m_eventUIList, [&](const auto& it) { return !it || it == ui; });
}

void DynamicEventManager::Apply(DynamicEventUI& ui) const { ui.SetInfo(GetEventData(ui.eventType)); }
