#pragma once

/// One state of a `TStateManager`.
class IState {
 public:
  virtual ~IState() = default;
  virtual void Enter() {}
  virtual void Execute() {}
  virtual void Exit() {}
};

/// A state machine over an enumeration. It begins in state 0 without entering it, so a first change to state 0 has to
/// be `forced`.
template <class EState>
class TStateManager {
 public:
  /// Throws if the state was added before.
  void Add(EState eState, Ptr<IState> oState) { m_dicState.Add(eState, std::move(oState)); }
  /// Adds a state that its owner keeps alive.
  void Add(EState eState, IState& oState) { Add(eState, std::shared_ptr<IState>(std::shared_ptr<void>(), &oState)); }
  void Remove(EState eState) { m_dicState.Remove(eState); }
  Ptr<IState> Find(EState eState) const { return m_dicState.Get(eState); }

  const Map<EState, Ptr<IState>>& dicState() const { return m_dicState; }
  EState currentState() const { return currentState_; }
  EState previousState() const { return previousState_; }
  Ptr<IState> currentObject() const { return currentObject_; }
  Ptr<IState> previousObject() const { return previousObject_; }
  bool IsState(EState eState) const { return currentState_ == eState; }

  /// If no object was added for the state, the machine changes to it and then does nothing.
  bool ChangeState(EState eState, bool forced = false) {
    if (!forced && IsState(eState)) return false;
    Call(&IState::Exit);
    previousState_ = std::exchange(currentState_, eState);
    previousObject_ = std::exchange(currentObject_, Find(eState));
    Call(&IState::Enter);
    return true;
  }
  void Update() { Call(&IState::Execute); }
  void Destroy() {
    Call(&IState::Exit);
    currentObject_ = previousObject_ = nullptr;
    m_dicState.Clear();
  }

 private:
  void Call(void (IState::*step)()) {
    // This copy keeps the state alive if the call destroys the machine's states.
    if (Ptr<IState> state = currentObject_) (state.get()->*step)();
  }

  Map<EState, Ptr<IState>> m_dicState;
  EState currentState_{}, previousState_{};
  Ptr<IState> currentObject_, previousObject_;
};
