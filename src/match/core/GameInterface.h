#pragma once

namespace Match {

/// The bridge between a running match and its screens, which listen to named events.
class GameInterface {
 public:
  using dgOnInterface = Callback<std::span<const std::any>>;

  void AttachDelegate(const std::string& key, dgOnInterface callback) { dicDelegates[key].Add(std::move(callback)); }
  void ExeDelegate(const std::string& key, std::span<const std::any> args = {}) const {
    if (auto* listeners = dicDelegates.Find(key)) (*listeners)(args);
  }

  void OnGamePause() const { ExeDelegate("OnGamePause"); }

 private:
  Map<std::string, CallbackList<std::span<const std::any>>> dicDelegates;
};

}  // namespace Match
