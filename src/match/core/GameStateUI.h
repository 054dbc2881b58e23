#pragma once

#include "league/MatchTypes.h"

namespace Match {

/// A part of the screen that follows the state of the match.
class IGameStateUI {
 public:
  virtual ~IGameStateUI() = default;
  virtual bool isActive() const = 0;
  virtual void OnEnter(StateType state) = 0;
  virtual void OnUpdate(StateType state) = 0;
  virtual void OnExit(StateType state) = 0;
};

/// Passes the states of the match on to a list of parts: `OnEnter` to all of them, `OnUpdate` and `OnExit` only to the
/// visible ones.
class GameStateUI : public IGameStateUI {
 public:
  /// Adds a part, which is removed automatically when it is destroyed.
  void Add(IGameStateUI* part);
  void Del(IGameStateUI* part);
  template <class Part>
  void Add(const Ref<Part>& part) {
    Add(part.get());
  }
  void Clear() { gsUIs.clear(); }

  bool isActive() const override { return true; }
  void OnEnter(StateType state) override;
  void OnUpdate(StateType state) override;
  void OnExit(StateType state) override;

 private:
  struct Entry {
    bool isThere() const { return !life.isWatching() || life.isAlive(); }
    IGameStateUI* part;
    Life life;
  };

  std::vector<Entry> gsUIs;
};

}  // namespace Match
