#pragma once

class Roster;
struct TeamAbilityData;

/// Changes a roster's badges at once, without waiting for the server, and changes them back if the server refuses.
class WornBadges : public Singleton<WornBadges> {
 public:
  void Initialize() { restore_ = undoRegistration_ = nullptr; }

  void Equip(const Ptr<Roster>& roster, const TeamAbilityData& badge);
  /// Removes these badges from the roster, because the exchange of players that follows breaks their conditions.
  void GiveUp(const Ptr<Roster>& roster, const std::vector<const TeamAbilityData*>& badges);
  /// Call this when the server has answered the exchange. If it was refused, the roster gets back the badges that
  /// `GiveUp` removed.
  void OnExchanged(bool isAccepted);
  void OnRegistered(bool isAccepted);

  /// A roster's team badge gives an extra bonus for each card of certain kinds (`ManageTeamAbilityFunctionTBL`). Tells
  /// the server how much that is now.
  static void ReportBonus(int rosterNo);

 private:
  void Register(const Ptr<Roster>& roster, std::span<const int> ids);

  /// Puts back what `GiveUp` took off.
  Callback<> restore_;
  /// Gives the roster back the badges that it wore before the last change.
  Callback<> undoRegistration_;
};
