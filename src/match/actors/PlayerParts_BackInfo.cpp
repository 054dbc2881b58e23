/*
 * Letters and numbers the jersey by filling the material slots that follow its own.
 * `AddBackInfoMaterial` has to run after the body is put on and before the rest, because the later
 * steps look the patches up by slot and name and skip those that are missing. `SetBackNumber`
 * paints the digits and hands back the name's material, to which the two `SetBackInfo` methods
 * give a texture. The body is looked up afresh each time, so a newly attached jersey needs the
 * whole sequence again.
 */
#include "app/frame/Config.h"
#include "cards/PlayerBase.h"
#include "cards/equipment/TeamUniformTBL.h"
#include "cards/tables/PlayerPartsTBL.h"
#include "engine/base/Date.h"
#include "engine/draw/Material.h"
#include "engine/draw/MeshRenderer.h"
#include "league/tables/TeamColorTBL.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/ResourceCacheManager.h"

namespace {

/// The materials that follow a jersey's own: the name, and the left and right digits on the back and the front.
GAME_ENUM(Patch, int, NAME = 1, NOBL, NOBR, NOFL, NOFR)

/// Two materials show the left and the right half of a number. A single digit is drawn on both, shifted by this much,
/// so that its halves meet in the middle.
constexpr float kSingleDigitShift = .35f;

struct DigitCodes {
  std::string left, right;
};

// 7 gives 21007 for both halves, 42 gives 21004 and 21002, and 105 gives 31010 and 32005, where D2
// keeps the zero. 1000 must be tested first, or the branch for hundreds would make 310100 of it.
DigitCodes CodesOf(int number) {
  if (number == 1000) return {"21000", "21000"};
  if (number >= 100) return {Format("310{0}", number / 10), Format("320{0:D2}", number % 100)};
  return {Format("2100{0}", number >= 10 ? number / 10 : number), Format("2100{0}", number % 10)};
}

/// The number to show: in the edition `QSL`, the whole league wears 42 on the 15th of April.
int NumberToday(int backNo) {
  DateTime today = DateTime::Now();
  return Config::isQSL() && today.month() == 4 && today.day() == 15 ? 42 : backNo;
}

// One unknown colour stops the whole number from being drawn. The front colours count only if the
// uniform has a front number. The second stroke colours are not checked here; `Paint` skips them
// if they are unknown.
bool HasColors(const TeamUniformData& uniform) {
  auto known = [](int fill, int stroke) { return TeamColorTBL::GetData(fill) && TeamColorTBL::GetData(stroke); };
  return known(uniform.nNumColorBack, uniform.nStrokeColorBack) &&
         (!uniform.useNameTexture || uniform.nNameColor != 0) &&
         (!uniform.useFrontFont || known(uniform.nNumColorFront, uniform.nStrokeColorFront));
}

// Slot and name must both match, so that a slot holding some other material is not painted over.
Ptr<Material> FindPatch(const MeshRenderer& body, Patch patch) {
  Ptr<Material> material = AtOrEmpty(body.materials, patch);
  return material && material->name == NameOf(patch) ? material : nullptr;
}

// A colour without a row leaves the material as it was.
void Paint(Material& material, std::string_view property, int colorID) {
  if (const auto* row = TeamColorTBL::GetData(colorID)) material.SetColor(property, row->color);
}

}  // namespace

Ref<MeshRenderer> PlayerParts::FindBody() const {
  const auto* record = GetEquipPartsData(PartsType::Common, PlayerEquipParts::body);
  return record && record->goParts ? record->goParts->GetInChildren<MeshRenderer>() : nullptr;
}

void PlayerParts::AddBackInfoMaterial() {
  Ref<MeshRenderer> body = FindBody();
  if (!body) return;
  // `uniformData` must be set by now; without it the front digits get no materials.
  Patch last = uniformData && uniformData->useFrontFont ? Patch::NOFR : Patch::NOBR;
  // Slots are replaced but not added: a mesh with three materials gets only the name and the left
  // back digit.
  for (int slot = ToInt(Patch::NAME); slot <= ToInt(last) && slot < Count(body->materials); ++slot) {
    auto patch = static_cast<Patch>(slot);
    auto material = partsMgr->GetMaterial(patch == Patch::NAME ? "SHD_00_NAME" : "SHD_00_NUMBER", NameOf(patch));
    if (material) body->materials[slot] = material;
  }
}

Ptr<Material> PlayerParts::SetBackNumber(const TeamUniformData& uniform, int backNo) {
  Ref<MeshRenderer> body = FindBody();
  if (!body || !HasColors(uniform)) return {};
  int number = NumberToday(backNo);
  DigitCodes codes = CodesOf(number);
  for (Patch patch : {Patch::NOBL, Patch::NOBR, Patch::NOFL, Patch::NOFR}) {
    bool left = patch == Patch::NOBL || patch == Patch::NOFL, front = patch >= Patch::NOFL;
    Ptr<Material> digit = FindPatch(*body, patch);
    // The font type occurs twice in the path: type 3 and code 21007 give "3/BNM321007" below the
    // folder.
    Ptr<Texture> texture = partsMgr->GetTexture(Format("{0}{1}/BNM{1}{2}", ResourceCacheManager::kBackNumberFolder,
                                                       uniform.fontType, left ? codes.left : codes.right));
    // Uniforms without a front number lack those two patches; the back digits are still drawn.
    if (!digit || !texture) continue;
    Paint(*digit, "_Color1", front ? uniform.nNumColorFront : uniform.nNumColorBack);
    Paint(*digit, "_Color2", front ? uniform.nStrokeColorFront : uniform.nStrokeColorBack);
    Paint(*digit, "_Color3", front ? uniform.nStroke2ColorFront : uniform.nStroke2ColorBack);
    digit->SetTexture("_MainTex", texture);
    // For 7 the halves move by -.35 and .35, for 42 by 0. The zero is written too, so that a shift
    // from an earlier single digit does not remain.
    digit->SetTextureOffset("_MainTex", {number >= 10 ? 0 : left ? -kSingleDigitShift : kSingleDigitShift, 0});
  }
  return FindPatch(*body, Patch::NAME);
}

void PlayerParts::SetBackInfo(const TeamUniformData& uniform, bool isMyPlayer) {
  Ptr<Material> plate = SetBackNumber(uniform, card().playerData->backNO);
  const auto* record = tableRecord();
  // `record` may be null for a user-created player. It is read below only when `isNamed` holds,
  // which this check has made sure of.
  if (!plate || (!isMyPlayer && !record)) return;
  bool isNamed = !isMyPlayer && uniform.useNameTexture;
  Ptr<Texture> texture = partsMgr->GetTexture(isNamed ? record->szNameTexture : ResourceCacheManager::kNoName);
  if (!texture) return;
  plate->SetTexture("_MainTex", texture);
  if (!isNamed) return;
  Paint(*plate, "_Color", uniform.nNameColor);
  Paint(*plate, "_Color2", uniform.nameStrokeColor);
}

void PlayerParts::SetBackInfo_MyPlayer(const TeamUniformData& uniform, int backNo) {
  Ptr<Material> plate = SetBackNumber(uniform, backNo);
  if (!plate) return;
  plate->SetTexture("_MainTex",
                    partsMgr->LoadTexture(ResourceCacheManager::kBackNameFolder, ResourceCacheManager::kNoName));
}
