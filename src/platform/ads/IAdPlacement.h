#pragma once

/// A scene that shows a time-limited advert: the main menu, the mailbox, the missions.
class IAdPlacement {
 public:
  virtual ~IAdPlacement() = default;

  /// A view was rewarded, and the placement's limit has changed.
  virtual void ADRefresh() = 0;
};
