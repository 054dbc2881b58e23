#pragma once

/// A scene that offers the user a rewarded advert from time to time: the main menu, the mailbox, the missions.
class IAdPlacement {
 public:
  virtual ~IAdPlacement() = default;

  /// Called after the user was rewarded for an advert, because the time until the next one has changed.
  virtual void ADRefresh() = 0;
};
