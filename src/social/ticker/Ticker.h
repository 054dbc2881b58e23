#pragma once

/// A ticker shows news one line after another. This is the pause of five real seconds between two lines.
class TickerGap {
 public:
  /// Starts a pause. False if one is still running.
  bool TryStart() {
    if (left_ > 0) return false;
    left_ = 5;
    return true;
  }
  void Update() { left_ = std::max(0.f, left_ - Time::realDelta); }

 private:
  float left_ = 0;
};

/// Lines that wait for a ticker; when the queue is full, the oldest is dropped.
class TickerQueue {
 public:
  explicit TickerQueue(int capacity) : capacity_(capacity) {}

  void Add(std::string line) {
    if (Count(lines_) == capacity_) lines_.pop_front();
    lines_.push_back(std::move(line));
  }
  /// Removes and returns the oldest line; empty if none waits.
  std::string Take() {
    if (lines_.empty()) return {};
    std::string line = std::move(lines_.front());
    lines_.pop_front();
    return line;
  }
  bool empty() const { return lines_.empty(); }
  void Clear() { lines_.clear(); }

 private:
  int capacity_;
  std::deque<std::string> lines_;
};

/// Lines for a ticker, which gets at most one in five seconds.
class TickerFeed {
 public:
  void Add(std::string szTitle) { m_NotiList.Add(std::move(szTitle)); }
  /// Empty until the next line is due.
  std::string Get() { return gap_.TryStart() ? m_NotiList.Take() : ""; }
  void Update() { gap_.Update(); }
  void Clear() { m_NotiList.Clear(); }

 private:
  TickerQueue m_NotiList{10};
  TickerGap gap_;
};
