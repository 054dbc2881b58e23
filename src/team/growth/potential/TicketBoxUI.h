#pragma once

#include "ui/boxes/PopupUI.h"
#include "ui/screens/UI.h"
#include "user/items/ItemTypes.h"

class Label;
class Picture;
class PotentialAddStat;
struct PotentialExpansionData;
struct PotentialRefreshData;

/// Asks before tickets are spent, and shows how many the user has and needs.
class TicketBoxUI : public PopupUI {
 public:
  /// Called when the user presses OK, with true if they have enough tickets.
  using OnAnswer = Callback<bool>;

  struct Terms {
    ITEM_EFFECT_CATEGORY tickets;
    int needItemCount = 0;
    Text title, desc, notice, myItem, needItem;
    bool isWarning = false;
  };

  static void Open(UI slot, const Terms& terms, OnAnswer onAnswer);

  void Describe(Fields& f) override;

 private:
  void Apply(const Terms& terms);

  Ref<Label> label_Heading, label_Desc, label_Notice, label_MyItem, label_MyItemCount, label_NeedItem,
      label_NeedItemCount;
  Ref<Picture> texture_Ticket;
};

// Neither box opens if `data` is null.

namespace RePotentialBoxUI {
void Open(const PotentialRefreshData* data, TicketBoxUI::OnAnswer onClickRePotential);
}

namespace PotentialExSlotBoxUI {
void Open(const PotentialAddStat& selStat, const PotentialExpansionData* data, TicketBoxUI::OnAnswer onClickExSlot);
}
