#include "economy/shop/ShopOffers.h"

#include "app/assets/AssetLoader.h"
#include "economy/shop/ShopUtility.h"
#include "economy/shop/tables/MissionShopTBL.h"
#include "economy/shop/tables/PaymentTemplateTBL.h"
#include "engine/draw/Texture.h"
#include "user/items/ItemTBL.h"

const ItemTBLData* ChargeOffer::itemData() const { return ItemTBL::GetData(itemID); }

const ItemTBLData* ChargeOffer::bonusItemData() const { return ItemTBL::GetData(bonusItemUID); }

const RulePackageData* ChargeOffer::packageItemData() const { return Manage::Utility::PackageForUserTeam(itemID); }

Ptr<Texture> ChargeOffer::GetTexture() const {
  const PaymentTemplateData* row = look();
  return row && !row->imageName.empty() ? AssetLoader::LoadAsset<Texture>("Texture/Banner", row->imageName) : nullptr;
}

const PaymentTemplateData* DirectBannerData::look() const { return PaymentTemplateTBL::GetData(bannerUID); }

const PaymentTemplateData* ConditionalShopData::look() const { return MissionShopTBL::GetData(conditionalShopUID); }
