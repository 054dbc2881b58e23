/*
 * Turns cached assets into a part that moves with the bones of a given model. Both GetPartsObject
 * variants only settle the two colors; BuildPart then makes the materials, binds the mesh to the
 * model's bones and, for a part of a set, adds the glow materials and clips. Nothing is loaded
 * here: a missing mesh, material or main texture yields null instead of a half-finished part.
 */
#include "app/frame/GameSetting.h"
#include "cards/equipment/EquipSetEffectTBL.h"
#include "engine/draw/Material.h"
#include "engine/draw/MeshRenderer.h"
#include "engine/ui/ClipPlayer.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "ui/look/ContentsColorTBL.h"

namespace {

const PartsItemOption& OptionOf(const PartsItemData& part) { return At(part.option, ToInt(GameSetting::gQuality)); }

// Holds views into the strings of a table row, so it must not outlive that row.
struct Surface {
  std::string_view material, texture, normal, cube;
  int colorID;
};

Ptr<Material> MakeMaterial(const ResourceCacheManager& cache, const Surface& surface) {
  Ptr<Material> material = cache.GetMaterial(surface.material);
  Ptr<Texture> texture = cache.GetTexture(surface.texture);
  // The material and its main texture are required. A missing color, normal map or cube map just
  // leaves the material's own setting in place.
  if (!material || !texture) return {};
  material->SetTexture("_MainTex", texture);
  if (const auto* color = ContentsColorTBL::Find(surface.colorID)) material->SetColor("_Color", color->color);
  // Materials with "SHD_00" in their name get no normal or cube map, even if the table names one.
  if (material->name.find("SHD_00") != std::string::npos) return material;
  if (auto normal = cache.GetTexture(surface.normal)) material->SetTexture("_BumpMap", normal);
  if (auto cube = cache.GetTexture(surface.cube)) material->SetTexture("_Cube", cube);
  return material;
}

}  // namespace

Ref<Object> ResourceCacheManager::GetPartsObject(Object& goBaseObject, const PartsItemData& part, bool isSet,
                                                 int hairColor) const {
  // Only hair can be dyed, and -1 means no dye; in all other cases the first color comes from the
  // table.
  bool isDyed = hairColor != -1 && part.eType == PlayerEquipParts::hair;
  return BuildPart(goBaseObject, part, isSet, isDyed ? hairColor : OptionOf(part).nColor1, OptionOf(part).nColor2);
}

Ref<Object> ResourceCacheManager::GetPartsObject_MyPlayer(Object& goBaseObject, const PartsItemData& part, int colorUID,
                                                          bool isSet) const {
  const PartsItemOption& option = OptionOf(part);
  // A color of 0 in the table marks a surface that the chosen color must not touch. With nColor1 =
  // 5, nColor2 = 0 and colorUID = 12, the surfaces get 12 and 0.
  return BuildPart(goBaseObject, part, isSet, option.nColor1 ? colorUID : 0, option.nColor2 ? colorUID : 0);
}

Ref<Object> ResourceCacheManager::BuildPart(Object& goBaseObject, const PartsItemData& part, bool isSet, int color1,
                                            int color2) const {
  Ref<Object> model = GetMesh(part.szMesh);
  Ref<MeshRenderer> source = model ? model->GetInChildren<MeshRenderer>() : nullptr;
  const PartsItemOption& o = OptionOf(part);
  std::vector own{MakeMaterial(*this, {o.szMaterial1, o.szTexture1, o.szNormal1, o.szCube1, color1})};
  if (o.nMaterialCount == 2) {
    own.push_back(MakeMaterial(*this, {o.szMaterial2, o.szTexture2, o.szNormal2, o.szCube2, color2}));
  }
  // With one material, front and back are the same element; with two, this checks both.
  if (!source || !own.front() || !own.back()) return {};

  Ref<Object> object = ProcessBoneObject(goBaseObject, *source);
  MeshRenderer& render = *object->Get<MeshRenderer>();
  // The source's materials beyond the part's own stay. A source with 3 and a part with 2 keeps the
  // third, while a source with 1 grows to 2.
  render.materials.resize(std::max(render.materials.size(), own.size()));
  std::ranges::copy(own, render.materials.begin());
  if (isSet) AddSetEffect(render, part);
  return object;
}

void ResourceCacheManager::AddSetEffect(MeshRenderer& render, const PartsItemData& part) const {
  auto clips = render.object().Add<ClipPlayer>();
  clips->playOnEnable = false;
  clips->Stop();
  // The clips are added even where the glow isn't drawn, because the check for drawing comes
  // later.
  if (setItemEffAnimation) clips->clips.push_back(Format("{0}={1}", kSetAnim, kStartClip));
  if (setItemEffAnimation2) clips->clips.push_back(Format("{0}={1}", kSetAnimEnd, kEndClip));

  const auto& gameMgr = Match::Instance::gameMgr;
  bool isDrawn = isTool || isViewer || (gameMgr && gameMgr->curModuleType() != Match::PlayModuleType::NetworkAI);
  Ptr<Material> edge = GetMaterial(kEdge), plasma = GetMaterial(kPlasma);
  if (!isDrawn || !edge || !plasma) return;
  edge->SetTexture("_MainTex", GetTexture(OptionOf(part).szTexture1));
  // A part without stored effect data still glows, with the colors and sizes that the two
  // materials have by default.
  if (auto found = setItemEffData.find(part.nPartsID); found != setItemEffData.end()) {
    const EquipSetEffectData& effect = *found->second;
    if (auto texture = GetTexture(effect.itemEffectTexture)) plasma->SetTexture("_MainTex", texture);
    edge->SetColor("_RimColor", effect.partsEffectRimColor);
    edge->SetFloat("_RimPower", effect.partsEffectRimPower);
    plasma->SetColor("_ColorX", effect.itemEffectTintColor);
    plasma->SetFloat("_Size", effect.itemEffectSize);
  }
  // The glow goes behind the part's own materials, which have to keep the first places.
  render.materials.insert(render.materials.end(), {edge, plasma});
}

Ref<Object> ResourceCacheManager::ProcessBoneObject(Object& goBaseObject, const MeshRenderer& render) {
  Ref<Object> object = Object::Create(render.object().name);
  auto bound = object->Add<MeshRenderer>();
  bound->mesh = render.mesh;
  bound->materials = render.materials;
  bound->castsShadow = render.castsShadow;
  bound->shadowPart = render.shadowPart;
  // A bone that the model lacks becomes null instead of being left out, so that the others keep
  // their index in the list.
  for (const auto& bone : render.bones) bound->bones.push_back(bone ? goBaseObject.Find(bone->name) : nullptr);
  return object;
}
