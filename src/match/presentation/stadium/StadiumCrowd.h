#pragma once

/// Keeps the fans of a deck moving, and brings them to their feet when the home team gives them cause.
class StadiumCrowd : public Component {
 protected:
  void OnUpdate() override;

 private:
  /// The share of them that is jumping.
  float cheer_ = 0;
  float seconds_ = 0;
};
