#include "app/frame/GameSetting.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "cards/widgets/CardUI.h"
#include "engine/ui/Label.h"
#include "tests/support/Cards.h"
#include "tests/support/GameTest.h"

namespace {

/// Fills the screen with cards of all looks.
class CardSheet : public GameTest {
 protected:
  template <class T>
  std::vector<Ref<T>> Lay(std::string_view path, int count, int width, int height) {
    std::string cells;
    for (int i = 0; i < count; ++i) cells += Format(R"(<Use template="{0}"/>)", path);
    Destroy(sheet);
    sheet = Show(Format(R"(<Panel><Sprite sprite="fill" color="surface"/>
        <Grid size="* auto" columns="0" cellWidth="{0}" cellHeight="{1}" gap="6">{2}</Grid></Panel>)",
                        width, height, cells));
    return sheet->GetAllInChildren<T>();
  }

  static Ptr<PlayerBase> Sample(int n) {
    constexpr std::array designs{5, 101, 102, 103, 104, 105, 106, 107, 108, 16, 28};
    auto card = TestCards::Card((n % 10 + 1) * 1000 + designs[n % designs.size()], std::min(1 + n % 10 * 2, 10),
                                n % 10 > 5 ? n % 3 + 1 : 0);
    card->playStyle = PlayStyle(n % 4 + 1);
    card->isLock = n % 3 == 1;
    card->skillUID = n % 4 ? 340010 + 10 * (n % 12) + n % 6 + 1 : 0;
    if (n % 10 == 9) {
      card->Set_Awakening(true);
      card->Set_PotentialGrade(PotentialGrade((n / 10 + 5) % 7));
    }
    return card;
  }

  Ref<Object> sheet;
};

TEST_F(CardSheet, EveryPlayerFaceShowsNameAndOverall) {
  using enum GameSetting::LANGUAGE;
  for (auto language : {ENG, KOR, SPA}) {
    GameSetting::Language = language;
    for (auto [name, count, width, height] :
         {std::tuple{"FrontCard", 10, 150, 210}, {"BackCard", 10, 150, 210}, {"SmallCard", 40, 70, 98}}) {
      int n = language == ENG ? 0 : 10;
      for (const auto& face : Lay<CardUI>(Format("PlayerCard/{0}", name), count, width, height)) {
        face->Apply(Sample(n++));
        if (n % 13 == 3) face->SetSelected(true, Card::SelectType(n % 2 + 1));
        face->SetConditionActive(n % 7 == 0, face->playerBase->IsAwakening());
        EXPECT_TRUE(driver.Sees(face->playerBase->name())) << name << n;
        EXPECT_TRUE(driver.Sees(std::to_string(face->playerBase->overall()))) << name << n;
        for (const auto& label : face->object().GetAllInChildren<Label>()) {
          EXPECT_FALSE(driver.IsShown(label) && label->text().empty()) << label->object().path();
        }
      }
      SavePictures(Format("{0}-{1}", name, NameOf(language)));
    }
  }
}

TEST_F(CardSheet, EveryStaffFaceShowsTheName) {
  for (auto [name, width, height] : {std::tuple{"Front", 150, 210}, {"Back", 150, 210}, {"Small", 70, 98}}) {
    int id = 0;
    for (const auto& face : Lay<StaffCardUI>(Format("PlayerCard/{0}Card_Staff", name), 10, width, height)) {
      auto staff = StaffBase::BuildCard(1, StaffTBL::Rows()[id++].staffID);
      staff->SetPlayStyle(id % 4 + 1);
      staff->InitStat();
      face->Apply(staff);
      EXPECT_TRUE(driver.Sees(staff->shortName())) << name << id;
    }
    SavePictures(Format("Staff{0}", name));
  }
}

}  // namespace
