#pragma once

namespace Match {

class GameManager;

/// A goal for the user in a match; its `controls` may also change the match.
class Mission {
 public:
  NESTED_ENUM(eState, int, eReady, eDoing, eClear, eBreak)

  class ITerms {
   public:
    virtual ~ITerms() = default;
    virtual std::string typeInfo() const = 0;
    virtual std::string valueInfo() const = 0;
    virtual eState Checking(GameManager& gMgr) = 0;
  };

  class IControls {
   public:
    virtual ~IControls() = default;
    virtual void Setting(GameManager& gMgr) = 0;
  };

  Mission(int uID, Ptr<ITerms> terms, Ptr<IControls> controls = nullptr)
      : uID(uID), controls(std::move(controls)), terms(std::move(terms)) {}

  bool isReady() const { return state == eState::eReady; }
  bool isDoing() const { return state == eState::eDoing; }
  bool isClear() const { return state == eState::eClear; }

  void Doing() { OnState(eState::eDoing); }
  // `Breaking`, `Setting` and `Checking` do nothing unless the mission is in progress.
  void Breaking();
  void Setting(GameManager& gMgr);
  void Checking(GameManager& gMgr);
  void OnState(eState next);

  int uID;
  Ptr<IControls> controls;
  Ptr<ITerms> terms;
  eState state = eState::eReady;
};

/// The missions of one match.
class GameMission {
 public:
  static constexpr int kAll = -1;

  int missionCount() const { return Count(missions); }
  Ptr<Mission> Find(int uID) const;
  void Add(Ptr<Mission> mission);
  /// Removes one mission, or every one with `kAll`.
  bool Remove(int uID);

  void Update(GameManager& gMgr);
  void Control(GameManager& gMgr);
  void Doing();
  void Break();
  void Continue() { isContinue = true; }

  /// A mission that never started counts as cleared.
  bool IsAllClear() const;
  int ClearCount() const;

  std::vector<Ptr<Mission>> missions;
  bool isContinue = false;
};

}  // namespace Match
