/*
 * Checks the texts that the game writes to its log and the helpers that supply their values.
 * Functions build one record each, as JSON with the details nested inside, and are compared letter
 * by letter or parsed again. Further tests cover the lists of ids, the amounts gained or spent
 * since a snapshot of the shared user, and the codes for kinds of play.
 */
#include "engine/services/Json.h"
#include "gamelog/Dude2016LogAPI.h"
#include "gamelog/LogStringUtility.h"
#include "gamelog/LogSystem.h"
#include "league/PlayType.h"
#include "user/UserBase.h"

namespace {

using namespace Dude2016LogAPI;

/// A team's name as a user may type it, full of characters that JSON escapes.
constexpr std::string_view kTeam = "\"},{ \\ \n";
const DateTime kNow(2016, 7, 1, 9, 5, 3);
// The amounts agree with each other: 100 - 30 = 70. Those not named here are 0 and still appear in
// a record, as "0".
constexpr Balances kMoney{.MyGold_Bef = 100, .UseGold = 30, .MyGold = 70};

TEST(GameLog, ARecordIsOneLineOfTexts) {
  // The comparison is exact, so the order of the fields, the spaces and odd spellings such as
  // "MyDIamond" are all part of the format. Numbers are written as texts, and an empty value keeps
  // its field.
  EXPECT_EQ(Login(950, 35, 0, DateTime(2017, 3, 1, 9, 5, 7), "17", "812", "450", ""),
            R"({"I_LogDes":{"MyGold":"950", "MyDIamond":"35", "MyMPoint":"0", "Now":"2017-03-01 09:05:07", )"
            R"("cTeamUID":"17", "cOverall":"812", "TeamValue":"450", "Market":""}, )"
            R"("I_LogId": "1", "I_LogDetailId": "2", "I_PCSeq": "", "I_ConnectIP": "0"})");
  EXPECT_EQ(
      Dude2016LogAPI::Collection("12", kNow, kMoney, "1234", "80", "500"),
      R"({"I_LogDes":{"CollectionID":"12", "Now":"2016-07-01 09:05:03", "MyGold_Bef":"100", "MyDIamond_Bef":"0", )"
      R"("MyMPoint_Bef":"0", "GetGold":"0", "GetDiamond":"0", "GetMPoint":"0", "UseGold":"30", )"
      R"("UseDiamond":"0", "UseMPoint":"0", "MyGold":"70", "MyDIamond":"0", "MyMPoint":"0", "cTeamUID":"1234", )"
      R"("cOverall":"80", "TeamValue":"500"}, )"
      R"("I_LogId": "108", "I_LogDetailId": "1", "I_PCSeq": "", "I_ConnectIP": "0"})");
}

TEST(GameLog, ARecordCanBeReadAgainWhateverATeamIsCalled) {
  // `id` joins the record's two log numbers with a slash. `key` names the detail that must give
  // back `kTeam`, or is empty if the record takes no such text. `keys` is the number of details.
  struct Case {
    std::string record, id, key;
    int keys;
  };
  const std::array cases{
      Case{tutorial2(kNow, "3", kTeam), "102/11", "cTeamUID", 3},
      Case{cdnexit(kNow, -1), "101/2", "", 2},
      Case{TuneVersusEnd("17", "80", kTeam, "Owls", "75", "1", "0", "3", "2", kMoney, kNow, "5"), "3/14", "UserUID",
           23},
      Case{LoginEvent("80", "201", 5, kNow, kMoney, "17", kTeam), "8/2", "TeamValue", 18},
      Case{TradeApplications(kTeam, "1", "0", "0", "1", kMoney, kNow, "17", "80", "5", "2"), "100/3", "cTradeUID", 22},
      Case{TeamDeck(1, 2, kNow, "17", "80", "5", 3, 4, 5, 6, 7, 8, kTeam), "104/3", "RosterNo", 13},
      Case{Skill(kNow, kMoney, "17", "80", "5", 1, 2, kTeam), "104/5", "cPlayerUID", 19},
      Case{PlayerSell("1001", "80", "3", kTeam, kNow, kMoney, INT64_MIN, "5", "0", "17", "80", "5", -1), "105/2",
           "PlayerState", 24},
  };
  for (const auto& [record, id, key, keys] : cases) {
    Json read = ParseJson(record);
    // A quote left unescaped in the name could end its text early and break the parse or change
    // the number of fields.
    EXPECT_EQ(read.size(), 5) << record;
    EXPECT_EQ(*JsonString(read, "I_LogId") + "/" + *JsonString(read, "I_LogDetailId"), id);
    EXPECT_EQ(read["I_LogDes"].size(), keys) << record;
    if (!key.empty()) {
      EXPECT_EQ(JsonString(read["I_LogDes"], key), kTeam);
    }
    // `kTeam` ends in a line break, which has to be written as an escape to keep the record on one
    // line.
    EXPECT_EQ(record.find('\n'), std::string::npos);
  }
}

// A log entry lists ids under keys: the cards that it is about under "cards", for instance.
TEST(GameLog, AnEventsIdsAreJoinedByKey) {
  using enum Log::LogStringUtility::StringFormat;
  Log::LogStringUtility lists;
  // Repeated and negative ids are kept, in the order in which they were added.
  for (int card : {3, 5, 3, -1}) lists.Add("cards", card);
  lists.Add("items", 101, 1);
  lists.Add("items", -1, 2);
  EXPECT_EQ(lists.ToString("cards", Comma), "3,5,3,-1");
  EXPECT_EQ(lists.ToString("items", Hyphen), "101-1,-1-2");
  // Numbers and pairs are stored apart. A key without any of the wanted kind gives a placeholder,
  // "0" or "0-0", and not an empty text.
  EXPECT_EQ(lists.ToString("items", Comma), "0");
  EXPECT_EQ(lists.ToString("cards", Hyphen), "0-0");

  // One key may hold both numbers and pairs.
  lists.Add("cards", 7, 1);
  // Clearing a key drops its numbers but leaves its pairs, hence "7-1" below.
  lists.Clear("cards");
  EXPECT_EQ(lists.ToStringComma("cards") + " " + lists.ToStringHyphen("cards"), "0 7-1");
  lists.Clear("");
  EXPECT_EQ(lists.ToStringHyphen("cards") + " " + lists.ToStringHyphen("items"), "0-0 0-0");
}

TEST(GameLog, MoneyIsGainedOrSpentSinceTheLastSnapshot) {
  using namespace Log::LogSystem;
  UserBase& user = userBase();
  // The user is shared by the whole program, so the test starts from empty balances and a fresh
  // snapshot, and empties the balances again at its end.
  user.Money = {};
  user.InitPrevExchange();
  user.Point_Change(50);
  // The snapshot holds no gold, so the current amount also counts as the former one.
  EXPECT_EQ(preGold(), 50);
  user.Cash_Change(20);
  user.InitPrevExchange();
  user.Point_Add(7);
  user.Cash_Add(-5);
  // The order is before, gained, spent, now. Gold goes from 50 to 57, a gain of 7. Diamonds go
  // from 20 to 15, which counts as 5 spent and not as a negative gain.
  EXPECT_THAT((std::array{preGold(), getGold(), useGold(), curGold()}), testing::ElementsAre(50, 7, 0, 57));
  EXPECT_THAT((std::array{preDiamond(), getDiamond(), useDiamond(), curDiamond()}), testing::ElementsAre(20, 0, 5, 15));
  EXPECT_THAT((std::array{getMileage(), useMileage()}), testing::ElementsAre(0, 0));
  user.Money = {};
}

TEST(GameLog, ModesAndRostersHaveCodesOfTheirOwn) {
  using Log::LogSystem::Convert;
  using Match::PlayType;
  EXPECT_THAT((std::array{Convert(0), Convert(1), Convert(3)}), testing::ElementsAre(0, 0, 2));
  // Leaving out the flag has the same result as false; only true changes the code, from 2 to 4.
  EXPECT_THAT((std::array{Convert(PlayType::Relay), Convert(PlayType::Relay, false), Convert(PlayType::Relay, true)}),
              testing::ElementsAre(2, 2, 4));
}

}  // namespace
