#include "app/assets/Cache.h"
#include "app/frame/Selector.h"
#include "app/helpers/BitFlag.h"
#include "app/helpers/CRC32.h"
#include "user/GameMoney.h"

TEST(BitFlag, AnIndexCountsModuloTheWidth) {
  Bit32Flag narrow;
  narrow.Active({33, -1});
  EXPECT_EQ(narrow.value, 0x8000'0002u);
  narrow.Remove(1);
  EXPECT_TRUE(narrow[31] && !narrow[1]);
  Bit64Flag wide;
  wide.Active({40, 64});
  EXPECT_EQ(wide.value, 0x100'0000'0001u);
}

TEST(CRC32, GivesTheStandardSumOfTheBytesAskedFor) {
  EXPECT_EQ(CRC32::GetCRC("123456789 and more", 9), 0xCBF43926);
  EXPECT_EQ(CRC32::GetCRC("123456789", 99), 0xCBF43926);
  EXPECT_EQ(CRC32::GetCRC("123", -1), 0u);
}

TEST(Selector, WrapsOrClampsAndAlwaysCallsItsListener) {
  const std::vector<std::string> clubs{"a", "b", "c"};
  for (auto [type, expected] : {std::pair{IndexUtil::Type::curcle, "cacc"}, {IndexUtil::Type::linear, "ccba"}}) {
    std::string told;
    Selector<std::string> selector(type);
    EXPECT_FALSE(selector.SetChange(7));
    selector.Apply(&clubs, [&](const std::string& club) { told += club; });
    EXPECT_FALSE(selector.SetChangeTo("z"));
    selector.SetChangeTo("c");
    selector.AddChange(1);
    selector.AddChange(-1);
    selector.SetChange(-4);
    EXPECT_EQ(told, expected);
  }
}

TEST(Cache, ANewValueReplacesTheOld) {
  Cache<int, std::string> cache(20);
  cache.Add(1, "old");
  cache.Add(1, "new");
  EXPECT_EQ(cache.Find(1), "new");
  EXPECT_EQ(cache.Find(2), "");
  EXPECT_EQ(cache.Count(), 1);
}

TEST(KTSV, AByteWrapsAroundAndANumberThatCanOnlyBeSetRefusesToAdd) {
  KTSV::KtSvByte outs(false);
  EXPECT_TRUE(outs.sub(1));
  EXPECT_EQ(outs.get(), 255);
  KTSV::KtSvInt points(true);
  points.set(-5);
  EXPECT_FALSE(points.add(1) || points.sub(2));
  EXPECT_EQ(points.get(), -5);
}

TEST(GameMoney, ReportsTheChangeSinceTheSnapshot) {
  using enum E_GAME_MONEY;
  GameMoney money;
  money.SetValue(eGM_CASH, 500);
  money.InitPrevExchange();
  money.AddValue(eGM_CASH, -120);
  money.AddValue(eGM_MAX, 7);
  EXPECT_EQ(money.GetChangedValue(eGM_CASH), -120);
  EXPECT_EQ(money.GetValue(eGM_MAX), 0);
  money.Reset();
  EXPECT_EQ(money.GetChangedValue(eGM_CASH), -500);
}
