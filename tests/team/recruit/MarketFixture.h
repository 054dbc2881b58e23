#pragma once

#include "engine/ui/WrapContent.h"
#include "standin/mail/Mails.h"
#include "standin/market/Market.h"
#include "team/recruit/guard/MacroBlocker.h"
#include "tests/support/GrowthRoad.h"
#include "user/UserBase.h"

/// A user with much gold, who visits the market at ten past twelve, because the offers there change every hour.
class MarketRoad : public GrowthRoad {
 protected:
  MarketRoad() {
    DateTime::SetNow(DateTime(2026, 6, 1, 12, 10));
    peers.user.gold = 10'000'000;
  }
  ~MarketRoad() override { DateTime::SetNow(std::nullopt); }

  void OpenLobby() {
    SignIn();
    Tap("Btn_Scout");
    UntilScene(SceneType::PlayerRecruitScene);
    UntilAnswered();
  }
  void Open() {
    OpenLobby();
    Tap("Btn_Auction");
  }
  void Wait(int minutes) {
    DateTime::MoveNow(TimeSpan::FromMinutes(minutes));
    Frames(2);
    UntilAnswered();
  }
  Ref<Object> Row(const char* list, int index) { return driver.Get<WrapContent>(list)->RowOf(index); }
  static int64_t gold() { return UserBase::Inst().GetMoney(E_GAME_MONEY::eGM_POINT); }
  std::vector<StandIn::Mail>& mails() { return peers.user.Of<StandIn::Mails>().held; }
};
