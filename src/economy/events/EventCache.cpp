#include "economy/events/EventCache.h"

void EventCache::Add(const Ptr<IEvent>& event) {
  if (event) cache.push_back(event);
}

void EventCache::Update() {
  if (current || cache.empty()) return;
  Ptr<IEvent> event = current = cache.front();
  cache.pop_front();
  event->Active([this](IEvent* finished) { OnFinish(finished); });
}

void EventCache::OnFinish(const IEvent* event) {
  if (event != current.get()) Log::Error("[EVENT.CACHE] event finish error!");
  current = nullptr;
}

void EventCache::Break(bool isAll) {
  if (Ptr<IEvent> event = current) event->Break();
  current = nullptr;
  if (isAll) Clear();
}
