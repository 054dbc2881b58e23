#pragma once

struct GoodsData;

/// What a tap on a product does, wherever products are listed: it claims what is free, plays an advert, calls an agent,
/// or asks how many to buy; or it says why none of this is possible now.
void TapGoods(const Ptr<GoodsData>& goods);
