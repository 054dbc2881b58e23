#pragma once

/// What the game asks of the publisher's platform.
class IModule {
 public:
  virtual ~IModule() = default;

  virtual std::string GetPID() = 0;
};
