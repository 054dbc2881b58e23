#include "app/tables/TableManager.h"
#include "app/tables/common/CommonBroadCastTBL.h"
#include "app/tables/common/CommonLoadingImgTBL.h"
#include "app/tables/common/CommonMainBannerTBL.h"
#include "app/tables/common/CommonSlangTBL.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/tables/constants/SystemDefineTBL.h"
#include "app/tables/strings/LanguageSettingTBL.h"
#include "app/tables/strings/StringGuideTBL.h"
#include "engine/base/Date.h"
#include "engine/services/Resources.h"
#include "match/core/tables/GlobalConstTBL.h"
#include "social/club/community/CommonClubSlangTBL.h"
#include "tests/support/Tables.h"

using enum GameSetting::LANGUAGE;

TEST(CommonTables, BannersAreChosenByKindAndLanguage) {
  TableText banners(CommonMainBannerTBL::Inst(), "1,1,all,5,0,0,,-1\n1,2,korean,5,0,0,,0\n1,3,english,5,0,0,,1");
  auto rows = CommonMainBannerTBL::GetDataList(1, ENG);
  ASSERT_EQ(rows.size(), 2u);
  EXPECT_EQ(rows[0]->imageName, "all");
  EXPECT_EQ(rows[1]->imageName, "english");
  EXPECT_TRUE(CommonMainBannerTBL::GetDataList(2, ENG).empty());
}

TEST(CommonTables, BannedWordsAreFoundAndAnEmptyOneBansNothing) {
  TableText names(CommonSlangTBL::Inst(), "1,\n2,BadWord"), chat(CommonClubSlangTBL::Inst(), "1,\n2,badword");
  EXPECT_TRUE(CommonSlangTBL::IsContain("BADWORD!"));
  EXPECT_FALSE(CommonSlangTBL::IsContain("Slugger"));
  EXPECT_FALSE(CommonClubSlangTBL::IsContain("BADWORD!"));
  EXPECT_EQ(CommonClubSlangTBL::ReplaceSlang("Hello BadWord badword"), "hello ** **");
  EXPECT_EQ(CommonClubSlangTBL::ReplaceSlang("Hello World"), "Hello World");
}

TEST(CommonTables, EachTableFindsItsRows) {
  TableText images(CommonLoadingImgTBL::Inst(), "1,\n2,dusk\n3,");
  for (int i = 0; i < 20; ++i) EXPECT_EQ(CommonLoadingImgTBL::GetRandomImage(), "dusk");

  TableText broadcasts(CommonBroadCastTBL::Inst(), "1,2,0,77");
  EXPECT_EQ(CommonBroadCastTBL::GetMsgFormat(257, 2), "77");
  EXPECT_EQ(CommonBroadCastTBL::GetMsgFormat(1, 3), "");

  TableText languages(LanguageSettingTBL::Inst(), "3,spanish,,,,\n9,other,,,,");
  EXPECT_EQ(LanguageSettingTBL::GetData(SPA)->fontPrefabName, "spanish");
  EXPECT_EQ(LanguageSettingTBL::GetData(ENG)->fontPrefabName, "other");
  EXPECT_EQ(LanguageSettingTBL::GetData(JPN), nullptr);

  TableText guides(StringGuideTBL::Inst(), "9,5,1,1,0,0,0,0,0,0,1,k,e,s\\n\n8,5,2,0,0,0,0,0,0,0,0,k,e,s,j,c");
  EXPECT_TRUE(StringGuideTBL::GetActiveByScene(5));
  EXPECT_FALSE(StringGuideTBL::GetActiveByScene(5, 2));
  EXPECT_EQ(At(StringGuideTBL::GetDataListByScene(5, 1).at(0)->szDesc, SPA), "s\\n");
  EXPECT_EQ(At(StringGuideTBL::GetDataListByScene(5, 1).at(0)->szDesc, CHI), "e") << "not translated yet";
}

TEST(ConstantTables, TheSecondLineNamesEachConstant) {
  LoadTables();
  int tables = 0;
  for (ITable* table : TableManager::Inst().lstTable) {
    auto* constants = dynamic_cast<const NamedConstants*>(table);
    if (!constants) continue;
    ++tables;
    std::string names;
    for (auto& key : constants->keys().members) names.append(key.name).append(",");
    std::string text = *Resources::BuiltIn().Read(Format("TBL/{0}.csv", table->fileName()));
    EXPECT_EQ(Format("{0},Max,", Split(text, '\n').at(1)), names) << table->name();
  }
  EXPECT_GT(tables, 0);
}

TEST(ConstantTables, CellsBeyondTheKeysAreSkipped) {
  std::vector<std::string> cells, lines;
  for (int i = 0; i < 120; ++i) {
    cells.push_back(std::to_string(i));
    lines.push_back(Format("0,0,{0},{0}.5,0,0", i));
  }
  TableText common(GameCommonTBL::Inst(), Join(cells, ",") + "\n7,7");
  EXPECT_EQ(GameCommonTBL::GetData(GameCommonData::DefaultStatMax), 1);
  EXPECT_EQ(GameCommonTBL::GetData(GameCommonData::MARKET_WEBVIEW_ON_OFF), 115);
  EXPECT_EQ(GameCommonTBL::GetData(GameCommonData::Max), 0);
  EXPECT_FALSE(TableText(GameCommonTBL::Inst(), "").isLoaded);

  TableText constants(GlobalConstTBL::Inst(), Join(lines, "\n"));
  EXPECT_EQ(GlobalConstTBL::GetValue(GlobalConstType::BattingZone_Size), 72);
  GlobalConstTBL::SetLevel(GlobalConstLevel::Hard);
  EXPECT_EQ(GlobalConstTBL::GetValue(GlobalConstType::BattingZone_Size), 72.5);
  EXPECT_EQ(GlobalConstTBL::GetValue(GlobalConstType::Max), 0);
}

TEST(ConstantTables, SystemValuesAreClampedAndSetTheNightForPushMessages) {
  using namespace SystemDefine;
  TableText values(SystemDefineTBL::Inst(), "5,0.05,20,1,0.5,22.9,6,1");
  EXPECT_EQ(std::tie(NetworkLatencyTime, SeasonAutoStartDelay, SeasonAutoResultDelay), std::tuple(10.f, 0.1f, 10.f));
  EXPECT_TRUE(LocalPushAllowShop && !LocalPushAllowTraining);

  DateTime::SetNow(DateTime(2026, 5, 1, 21, 59, 59));
  EXPECT_FALSE(IsLocalPushInNight(0));
  EXPECT_TRUE(IsLocalPushInNight(1));
  EXPECT_TRUE(IsLocalPushInNight(8 * 3600));
  EXPECT_FALSE(IsLocalPushInNight(8 * 3600 + 1));
  DateTime::SetNow(std::nullopt);
}
