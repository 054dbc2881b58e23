#pragma once

namespace Match {

GAME_ENUM(RescType, int, Cache, Stadium, Player, Match, Max)

/// One step of loading a match.
struct GameResc {
  bool Load() const { return load && load(); }

  RescType type = RescType::Max;
  std::function<bool()> load;
};

/// Loads a match in a single call: runs the steps in the order in which they were added.
class RescLoader {
 public:
  virtual ~RescLoader() = default;

  /// Adds a step to the loader of the running match, if there is one.
  static void ADD(RescType type, std::function<bool()> load);
  void AddResc(GameResc resc) { rescList.push_back(std::move(resc)); }
  virtual bool Loading();
  virtual void Break() { rescList.clear(); }

  int rescCount() const { return Count(rescList); }
  float loadRatio() const { return std::min(1.f, (loadCount + 1.f) / (rescCount() + 1)); }

  bool isDone = false;
  /// True if a step has failed; the steps after it still run.
  bool hasFailed = false;
  int loadCount = 0;

 protected:
  void LoadNext();

 private:
  std::vector<GameResc> rescList;
};

/// Runs one step in each frame, so that the loading screen can show the progress.
class RescAsyncLoader : public RescLoader {
 public:
  explicit RescAsyncLoader(Component& host) : gcLoad(host) {}
  ~RescAsyncLoader() override { RescAsyncLoader::Break(); }

  bool Loading() override;
  void Break() override;

 private:
  Routine LoadStepByStep();

  Ref<Component> gcLoad;
};

}  // namespace Match
