#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;

/// The small buttons over a running match: to simulate, watch or play it, and for the camera, substitutions and the
/// pause.
class MatchGameMenuUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  Callback<> onTime, onPlayerChange;

 private:
  struct ButtonItem {
    void Describe(Fields& f);
    bool IsReservation() const { return object_Reservation->activeSelf(); }
    void OnReserve(bool isReserved) const { object_Reservation->SetActive(isReserved); }

    Ref<Object> button_Object;
    Ref<Label> label_Desc;
    /// Shown while the button's change, such as from playing to watching, waits for the end of the current play.
    Ref<Object> object_Reservation;
  };

  bool IsShownIn(StateType state) const override;
  void Apply() override;
  /// Marks the button's change as reserved for the end of the current play, unless it takes effect at once. If it was
  /// reserved already, cancels that and returns false.
  bool ToggleReservation(const ButtonItem& item, bool takesEffectAtOnce);
  static Text GetCameraNO();

  void OnChangeSimulModule() { item_ReserveManual.OnReserve(false); }
  void OnReserve_Simul();
  void OnReserve_View();
  void OnReserve_Manual();
  void OnCameraChagne();
  void OnPlayerChange() { onPlayerChange(); }
  void OnTime() { onTime(); }

  ButtonItem item_ReserveSimul, item_ReserveView, item_ReserveManual, item_ChangeCamera, item_ChangePlayer, item_Time;
};
