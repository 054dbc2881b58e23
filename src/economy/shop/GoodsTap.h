#pragma once

struct GoodsData;

/// Reacts to a tap on a product, in every list of products: claims a free product, plays an advert, calls a card agent
/// (`MegaCardDraft`), or asks how many to buy. If none of this is possible, it tells the user why.
void TapGoods(const Ptr<GoodsData>& goods);
