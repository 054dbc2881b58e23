#include "app/tables/strings/AppString.h"
#include "app/tables/strings/StringTBL.h"
#include "app/text/TextUtility.h"
#include "engine/draw/Font.h"
#include "engine/services/Resources.h"
#include "tests/support/Tables.h"

using namespace Manage::Utility;
using enum GameSetting::LANGUAGE;

TEST(TextUtility, FindsTextsByLanguageWithFallbacks) {
  TableText texts(StringTBL::Inst(), "100,A,,C,D,E\n101,k,One\\n{0}，three,s,j,c\n102,,,,,\n103,k,Untranslated");
  TableText names(StringPlayerTBL::Inst(), "100,김,Kim,s,j,c");
  Resources::Override("TBL/AppStringTBL.csv", "100,a,built in,c,d,e");
  AppString::Initialize();
  GameSetting::Language = ENG;
  GameSetting::Name_Language = KOR;

  EXPECT_EQ(GetString(100, KOR) + GetString(100, SPA) + GetString(100, JPN) + GetString(100, CHI), "ACDE");
  EXPECT_EQ(Text(StringId{100}).str(), "built in");
  EXPECT_EQ(GetStringFormat(101, 2), "One\n2, three");
  EXPECT_EQ(GetString(102), "102");
  EXPECT_EQ(GetStringFormat(5, "dropped"), "5");
  EXPECT_EQ(GetString(103, CHI), "Untranslated");
  EXPECT_EQ(GetPlayerString(100), "김");

  GameSetting::Name_Language = ENG;
  AppString::Destroy();
  Resources::ClearOverrides();
}

TEST(TextUtility, PercentagesAreNeverRoundedUp) {
  for (int i = 0; i <= 1000; ++i) {
    std::string expected = Format("{0}.{1}%", i / 10, i % 10);
    ASSERT_EQ(GetPercentString(i, 1000, 1), expected);
    ASSERT_EQ(GetPercentString(i / 1000.f, 1), expected);
  }
  EXPECT_EQ(GetPercentString(0.12345f, 1), "12.3%");
  EXPECT_EQ(GetPercentString(0.99999f, 0), "99%");
  EXPECT_EQ(GetPercentString(7, 4, 0), "100%");
  EXPECT_EQ(GetPercentString(1, 0, 0), "100%");
  EXPECT_EQ(GetPercentString(0, 0, 2), "0.00%");
  EXPECT_EQ(Truncate(123.456, 1), 100);
  EXPECT_EQ(Truncate(12.3456, 2), 12.34f);
  EXPECT_EQ(Truncate(-0.55, 1), -0.5f);
}

TEST(TextUtility, NamesAreJudgedByCharacters) {
  const std::pair<const char*, int> cases[] = {{"", 1},
                                               {"가", 2},
                                               {"ab!", 3},
                                               {"a b", 3},
                                               {"Ace9", 4},
                                               {"가a", 4},
                                               {"가나다라마바사", 0},
                                               {"가나다라마바사아", 5}};
  for (auto [name, code] : cases) EXPECT_EQ(OnCheckName(name), code) << name;
}

TEST(TextUtility, JapaneseGetsItsOwnFormsOfTheSharedCharacters) {
  LoadTables();
  for (const char* path : {"Font/Body", "Font/Bold", "Font/QSL15_Combine_ESCJK_Bold"}) {
    Ptr<Font> font = Resources::Load<Font>(path);
    uint32_t usual = font->Find(U'所').index;
    ChangeFontByLanguage(JPN);
    EXPECT_NE(font->Find(U'所').index, usual) << path;
    ChangeFontByLanguage(ENG);
    EXPECT_EQ(font->Find(U'所').index, usual) << path;
  }
}
