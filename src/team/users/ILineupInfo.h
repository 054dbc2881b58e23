#pragma once

class PlayerBase;

/// One lineup as the lineup views show it; an empty slot holds no card.
class ILineupInfo {
 public:
  virtual ~ILineupInfo() = default;

  virtual int roster() const = 0;
  virtual int teamNo() const = 0;
  virtual const std::string& teamName() const = 0;
  virtual int teamUniformID() const = 0;
  virtual std::span<const Ptr<PlayerBase>> batterLineup() const = 0;
  virtual std::span<const Ptr<PlayerBase>> pitcherLineup() const = 0;
};
