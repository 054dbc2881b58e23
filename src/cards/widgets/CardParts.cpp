/*
 * Fills the widgets that the layout structs hold: label colours, signatures, play style, the
 * retired mark and the skill line. The caller passes plain values such as a style or an id; the
 * code looks up the text, colour or picture in tables and utilities and puts it on the widget. The
 * methods are const because they change the widgets behind the refs, not the structs themselves.
 */
#include "cards/widgets/CardParts.h"

#include "cards/resources/CardUtility.h"
#include "cards/tables/SkillGradeTBL.h"
#include "cards/tables/SkillListTBL.h"
#include "cards/utility/ImageUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "ui/look/AppAtlas.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/look/LabelOptionData.h"
#include "ui/screens/UIUtil.h"

namespace Unit::UnitSub {

using namespace UIUtil;

void PlayerName::SetOption(const LabelOptionInfo& option) const {
  if (!label_Name) return;
  label_Name->color = ContentsColorTBL::GetColor(option.nameColorID);
  label_Name->effect = static_cast<LabelEffect>(option.effectOption);
  label_Name->effectColor = ContentsColorTBL::GetColor(option.effColorID);
  label_Name->gradient = option.isGradation;
  label_Name->gradientTop = ContentsColorTBL::GetColor(option.topGradationColorID);
  label_Name->gradientBottom = ContentsColorTBL::GetColor(option.botGradationColorID);
}

void PlayerRank::ShowSignature(int personNo, const std::optional<Manage::Utility::SignatureColors>& colors) const {
  // Asks for an image only if the layout has both pictures, so past the next check both refs can
  // be dereferenced.
  Ptr<Texture> image =
      texture_Signature && texture_SignatureEff ? Manage::Utility::GetPlayerSignatureImage(personNo) : nullptr;
  if (!image) return HideSignature();
  // Without colours the sign is white, and the edge, shadow and effect are black.
  auto [sign, edge, shadow, effect] =
      colors.value_or(Manage::Utility::SignatureColors{Color::White(), Color::Black(), Color::Black(), Color::Black()});
  SetTexture(texture_Signature, image)->channelColors = {sign, edge, shadow};
  SetTexture(texture_SignatureEff, image)->channelColors = {effect, effect, Color::Black()};
  SetActive(texture_Signature, true);
  SetActive(texture_SignatureEff, true);
}

void PlayerRank::HideSignature() const {
  SetActive(texture_Signature, false);
  SetActive(texture_SignatureEff, false);
}

void PlayStyle::SetSprite(::PlayStyle style) const {
  ShowCommonIcon(sprite_Style, Manage::Utility::GetPlayStyleBGName(style, enum_Size));
}

void PlayStyle::SetLabel(::PlayStyle style) const {
  if (!label_Style) return;
  // Qualified, because the member `SetLabel` hides the function of the same name.
  UIUtil::SetLabel(label_Style, Manage::Utility::GetPlayStyle(style));
  label_Style->color = Manage::Utility::GetPlayStyleColor(style);
}

void ShowCommonIcon(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel) {
  if (!sprite) return;
  // Replaces any other atlas: a card face gives the atlas of the card icons to all its sprites that have none yet.
  sprite->atlas = AppAtlas::Utility::GetCardCommonAtlas();
  SetSprite(sprite, name, refreshPixel);
}

void ShowRetiredMark(const Ref<Object>& mark, bool isShown) {
  SetActive(mark, isShown);
  if (mark && isShown) Card::Utility::SetCardIcon(mark->Get<Sprite>(), "NFS_ICON", true);
}

void SkillLine::Reset() const {
  SetLabel(name, "-");
  SetLabel(grade, "-");
  SetSprite(gradeIcon, "-");
  SetActive(activeGroup, false);
  SetActive(nullGroup, false);
}

void SkillLine::Show(int skillUID) const {
  // Resets first, so that each early return leaves a defined state: an id below 1 shows
  // `nullGroup`, an unknown id leaves both groups hidden, and a skill without a grade row keeps
  // "-" as its grade.
  Reset();
  if (skillUID < 1) return SetActive(nullGroup, true);
  const SkillData* skill = SkillListTBL::Find(skillUID);
  if (!skill) return;
  SetActive(activeGroup, true);
  SetLabel(name, StringId{skill->nameID});
  if (const SkillGradeData* row = SkillGradeTBL::Find(skill->skillGrade)) {
    SetLabel(grade, row->gradeName);
    Card::Utility::SetCardIcon(gradeIcon, row->gradeIcon, true);
  }
}

}  // namespace Unit::UnitSub
