#pragma once

/// An action that takes several frames, and reports when it is done.
class IEvent {
 public:
  virtual ~IEvent() = default;
  virtual bool Active(Callback<IEvent*> onFinish) = 0;
  virtual void Break() = 0;
};

/// Runs events one after another; its owner calls `Update` in every frame.
class EventCache {
 public:
  /// The number of events that still wait.
  int count() const { return Count(cache); }
  void Add(const Ptr<IEvent>& event);
  void Update();
  /// Ends the running event, and with `isAll` also drops the waiting ones.
  void Break(bool isAll);
  void Clear() { cache.clear(); }

 private:
  void OnFinish(const IEvent* event);

  std::deque<Ptr<IEvent>> cache;
  Ptr<IEvent> current;
};
