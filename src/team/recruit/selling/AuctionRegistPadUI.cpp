/*
 * Turns clicks on the price keys into callbacks, with the same sound for each key, and leaves it
 * to the owner to work out the price.
 */
#include "team/recruit/selling/AuctionRegistPadUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"

COMPONENT(AuctionRegistPadUI)

void AuctionRegistPadUI::Describe(Fields& f) { FIELDS(keys, padLow, padHigh); }

void AuctionRegistPadUI::Init() {
  auto connect = [this](const Ref<Button>& key, Callback<> action) {
    key->onClick.Add({this, [action] {
                        AppSound::PlayUISound(UIEffectSound::Ok);
                        action();
                      }});
  };
  // Each handler copies its own `digit`, so the key at index 7 reports 7.
  for (int digit = 0; digit < Count(keys); ++digit)
    connect(keys[digit], {this, [this, digit] { onClickDigit(digit); }});
  connect(padLow, {this, [this] { onClickLow(); }});
  connect(padHigh, {this, [this] { onClickHigh(); }});
}
