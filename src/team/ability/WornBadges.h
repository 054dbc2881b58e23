#pragma once

class Roster;
struct TeamAbilityData;

/// Changes the badges that a roster wears: at once, and back again if the server refuses.
class WornBadges : public Singleton<WornBadges> {
 public:
  void Initialize() { restore_ = undoRegistration_ = nullptr; }

  void Equip(const Ptr<Roster>& roster, const TeamAbilityData& badge);
  /// Takes the badges off for the exchange of players that follows.
  void GiveUp(const Ptr<Roster>& roster, const std::vector<const TeamAbilityData*>& badges);
  /// Ends that exchange; if it was refused, the badges come back.
  void OnExchanged(bool isAccepted);
  void OnRegistered(bool isAccepted);

  /// Tells the server what the roster's team badge adds.
  static void ReportBonus(int rosterNo);

 private:
  void Register(const Ptr<Roster>& roster, std::span<const int> ids);

  /// Puts back what `GiveUp` took off.
  Callback<> restore_;
  /// Gives the roster back the badges that it wore before the last change.
  Callback<> undoRegistration_;
};
