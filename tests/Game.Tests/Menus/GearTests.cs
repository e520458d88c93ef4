namespace Duskfable.Game.Tests.Menus;

/// <summary>Equipment from the satchel to the hero: worn, raised, forged, redeemed, and kept.</summary>
public sealed class GearTests : MenuPlay
{
    private static InventoryManager Store => InventoryManager.Instance;

    private static string UpgradeColour() => DisplayEquipment.Instance.upgradeButton.Need<PaperButton>().face.Sprite!.Name.Split('-')[1];

    [Fact]
    public void What_a_stage_gave_is_worn_in_two_presses_and_stays()
    {
        Assert.False(Dot(NotifyPlace.Inventory));
        Give(new Item(ITEM_TYPE.Ring, ITEM_RARITY.Common, 1), new Item(ITEM_TYPE.Ring, ITEM_RARITY.Epic, 0));
        Assert.True(Dot(NotifyPlace.Inventory));
        var before = Hero.GetPlayerDMGFullStats();

        Press(Keys.D2);
        Press(Keys.Enter);
        Assert.Equal(ITEM_RARITY.Epic, Hero.playerItems[(int)ITEM_TYPE.Ring]?.rare);
        Assert.True(Hero.GetPlayerDMGFullStats() > before);
        Assert.False(Dot(NotifyPlace.Inventory));

        var worn = (Hero.GetPlayerDMGFullStats(), Store.GetSaveInventoryJson());
        Reopen();
        Assert.Equal(worn, (Hero.GetPlayerDMGFullStats(), Store.GetSaveInventoryJson()));
    }

    [Fact]
    public void Every_gift_fits_its_row()
    {
        var sheet = DisplayEquipment.Instance;
        for (var slot = 0; slot < CharacterStats.Slots; slot++)
            for (var style = 0; style < Store.GetItemData(slot).Length; style++)
            {
                sheet.FillBuff(new Item((ITEM_TYPE)slot, ITEM_RARITY.Common, style));
                Assert.All(sheet.textBuff, line => Assert.True(line.TextSize.Y <= line.Rect.Size.Y, Wording.Of(line.Text)));
            }
    }

    /// <summary>Their texts read one number for both of their values, or read the one that doesn't count.</summary>
    [Theory]
    [InlineData(ItemBuffType.DungMotChoGaySatThuongTangATKVaATKSpeed)]
    [InlineData(ItemBuffType.SauKhiNhanSatThuongTangCritCritDamage)]
    [InlineData(ItemBuffType.GietQuaiTangCritDMGMotLuc)]
    public void A_gift_gives_the_number_that_it_says(ItemBuffType kind)
    {
        var lines = Enumerable.Range(0, CharacterStats.Slots).SelectMany(Store.GetItemData).SelectMany(style => style.itemInfo.itemBuff)
            .Where(line => line.buffType == kind);
        Assert.All(lines, line => Assert.Equal(line.chiSoBuff, line.extraBuff));
    }

    [Fact]
    public void A_tickets_cards_have_room_for_the_gifts_of_each_piece()
    {
        var (chooser, tight) = (ItemSelectionManager.Instance, new List<string>());
        Action<int, bool>[] tickets = [chooser.SetRareFrameItem, chooser.SetEpicFrameItem, chooser.SetLegendFrameItem];
        for (var kind = 0; kind < tickets.Length * CharacterStats.Slots; kind++)
        {
            var (rank, slot) = Math.DivRem(kind, CharacterStats.Slots);
            tickets[rank](slot, true);
            Game.Advance(0.5f);
            for (var style = 0; style < Store.GetItemData(slot).Length; style++)
            {
                var last = chooser.styleGifts[style][rank];
                var room = last.Rect.CentreInWorld.Y - last.TextSize.Y / 2 - chooser.styleStat[style].Rect.CentreInWorld.Y;
                if (room < 20)
                    tight.Add($"{chooser.styleName[style].Text}: {Wording.Of(last.Text)}");
            }
            chooser.CloseSelectPreview();
        }
        Assert.Empty(tight);
    }

    [Fact]
    public void An_upgrade_is_paid_belongs_to_the_slot_and_leaves_no_trace_when_the_piece_is_taken_off()
    {
        var bare = (Hero.playerDMG, Hero.playerHP);
        Give(new Item(ITEM_TYPE.Weapon, ITEM_RARITY.Rare, 2));
        Press(Keys.D2);
        Press(Keys.Enter);
        Game.Click("slot-weapon");
        Game.Advance(0.5f);
        var promised = DisplayEquipment.Instance.nextStatText.Text;
        Game.Click("Upgrade"); // nothing to pay with
        Game.Advance(1);
        Assert.Equal((0, "red"), (Store.itemLevel[0], UpgradeColour()));

        (Hero.playerGold, Store.fragmentArray[0]) = (200 + 400 + 600, 100);
        Game.Click("Upgrade");
        Game.Click("Close"); // it stays open meanwhile
        Game.Advance(1);
        Assert.Equal((1, 1000, 99, "jade"), (Store.itemLevel[0], Hero.playerGold, Store.fragmentArray[0], UpgradeColour()));
        Assert.Equal(promised, DisplayEquipment.Instance.mainStatText.Text);
        Game.Click("Max");
        Game.Advance(1);
        Assert.Equal((3, 0, 99 - 2 - 4), (Store.itemLevel[0], Hero.playerGold, Store.fragmentArray[0]));

        // What was put into the slot comes out again, but for the smith's fifth.
        Click("Refund");
        Click("StartOver");
        Assert.Equal((0, (200 + 400 + 600) * 4 / 5, 100), (Store.itemLevel[0], Hero.playerGold, Store.fragmentArray[0]));
        Click("slot-weapon");
        Assert.False(DisplayEquipment.Instance.refundButton.Active);

        // After the last level there is nothing to press, and nothing to pay.
        InventoryUI.Instance.SetLevel(0, Store.maxLevelCapItem - 2);
        (Hero.playerGold, Store.fragmentArray[0]) = (2_000_000, 2_000);
        Click("Upgrade");
        Assert.Equal(
            (Store.maxLevelCapItem - 1, false, false),
            (Store.itemLevel[0], DisplayEquipment.Instance.upgradeButton.Active, DisplayEquipment.Instance.prices.Active));
        Game.Click("TakeOff");
        Game.Advance(1);
        Assert.Equal(bare, (Hero.playerDMG, Hero.playerHP));
        Assert.Null(Hero.playerItems[0]);
    }

    [Fact]
    public void Forging_all_makes_one_of_three_and_a_worn_piece_stays_worn()
    {
        var pieces = Enumerable.Range(0, 7).Select(_ => new Item(ITEM_TYPE.Ring, ITEM_RARITY.Rare, 1))
            .Concat(Enumerable.Range(0, 3).Select(_ => new Item(ITEM_TYPE.Glove, ITEM_RARITY.Epic, 2)))
            .Concat(Enumerable.Range(0, 3).Select(_ => new Item(ITEM_TYPE.Belt, ITEM_RARITY.Unique, 0))).ToArray();
        Hero.EquipSwitchItem(pieces[8]);
        Give(pieces);
        Press(Keys.D2);
        Game.Click("Forge");
        Game.Advance(0.2f);
        Game.Click("ForgeAll");
        Game.Advance(2.5f);
        Assert.True(ReceiveItemManager.Instance.IsReceivePopupOpen);
        Game.Click("TakeRewards");
        Game.Advance(1);

        var left = Store.itemList.GroupBy(item => (item.type, item.rare)).ToDictionary(group => group.Key, group => group.Count());
        Assert.Equal(new Dictionary<(ITEM_TYPE, ITEM_RARITY), int>
        {
            [(ITEM_TYPE.Ring, ITEM_RARITY.Epic)] = 2, [(ITEM_TYPE.Ring, ITEM_RARITY.Rare)] = 1,
            [(ITEM_TYPE.Glove, ITEM_RARITY.Legendary)] = 1, [(ITEM_TYPE.Belt, ITEM_RARITY.Unique)] = 3,
        }, left);
        Assert.Equal(ITEM_RARITY.Legendary, Hero.playerItems[(int)ITEM_TYPE.Glove]!.rare);
        Assert.Equal(Store.GetItemMainStat(Hero.playerItems[(int)ITEM_TYPE.Glove]!), Hero.playerHP - BareHealth());
    }

    /// <summary>The hammer needs a second, and keys still work meanwhile.</summary>
    [Fact]
    public void Whoever_leaves_the_forge_before_the_blow_gets_his_piece_all_the_same()
    {
        Give([.. Enumerable.Range(0, 3).Select(_ => new Item(ITEM_TYPE.Ring, ITEM_RARITY.Rare, 1))]);
        Press(Keys.D2);
        Game.Click("Forge");
        Game.Advance(0.2f);
        for (var pick = 0; pick < 3; pick++)
            InventoryUI.Instance.ItemSlotFunction(Scene.All<ItemSlot>().First(cell => !Store.itemList[cell.itemIndex].isUpgraded));
        Game.Click("ForgeThree");
        Game.Advance(0.3f);
        InventoryUI.Instance.CloseForgePage();
        Game.Advance(2.5f);
        Assert.Equal(ITEM_RARITY.Epic, Assert.Single(Store.itemList).rare);
    }

    [Fact]
    public void What_was_picked_before_a_stage_is_no_longer_on_the_anvil()
    {
        Item good = new(ITEM_TYPE.Ring, ITEM_RARITY.Epic, 1), plain = new(ITEM_TYPE.Ring, ITEM_RARITY.Common, 1), other = new(ITEM_TYPE.Ring, ITEM_RARITY.Common, 1);
        Give(good, plain, other);
        Press(Keys.D2);
        Click("Forge");
        Touch(good);
        Scene.Reload(); // as after a stage
        Game.Advance(1);

        Press(Keys.D2);
        Click("Forge");
        foreach (var piece in new[] { plain, other, good })
            Touch(piece);
        Assert.Equal([plain, other, null], InventoryUI.Instance.forgeListSelected);
    }

    [Fact]
    public void The_hammer_is_as_loud_as_the_player_wants_the_menu()
    {
        Give([.. Enumerable.Range(0, 3).Select(_ => new Item(ITEM_TYPE.Ring, ITEM_RARITY.Rare, 1))]);
        AudioManager.Instance.SetVolume(0.4f);
        Press(Keys.D2);
        Click("Forge");
        Click("ForgeAll", 1);
        Assert.Equal(0.4f, InventoryUI.Instance.forgeHit.audioSource!.Volume);
    }

    [Fact]
    public void Whoever_turns_away_while_the_hammer_falls_keeps_his_pieces_and_can_forge_again()
    {
        Give([.. Enumerable.Range(0, 6).Select(_ => new Item(ITEM_TYPE.Ring, ITEM_RARITY.Rare, 1))]);
        Press(Keys.D2);
        Click("Forge");
        Click("ForgeAll", 0.3f);
        Press(Keys.D3);
        Game.Advance(2.5f);
        Assert.Equal(6, Store.itemList.Count(item => item.rare == ITEM_RARITY.Rare));

        Press(Keys.D2);
        Touch(Store.itemList[0]);
        Assert.Equal(1, InventoryUI.Instance.totalForgeFilled);
    }

    [Fact]
    public void Two_presses_on_wear_take_nothing_good_off_again()
    {
        Give(new Item(ITEM_TYPE.Ring, ITEM_RARITY.Common, 1), new Item(ITEM_TYPE.Ring, ITEM_RARITY.Epic, 0));
        Press(Keys.D2);
        var button = Scene.All<Button>().First(button => button.Name == "Wear").Rect.CentreInWorld;
        for (var press = 0; press < 2; press++)
        {
            Game.Tap(Canvas.ToScreen(button));
            Game.Step(6);
        }
        Assert.Equal(ITEM_RARITY.Epic, Hero.playerItems[(int)ITEM_TYPE.Ring]?.rare);

        var shine = InventoryUI.Instance.shineIconEquip[(int)ITEM_TYPE.Ring];
        foreach (var rarity in new[] { ITEM_RARITY.Legendary, ITEM_RARITY.Common })
        {
            Hero.EquipSwitchItem(new Item(ITEM_TYPE.Ring, rarity, 0));
            Assert.Equal(rarity == ITEM_RARITY.Legendary, shine.Active);
        }
    }

    [Fact]
    public void The_sheet_puts_on_what_it_shows_whatever_arrives_meanwhile()
    {
        Give(new Item(ITEM_TYPE.Ring, ITEM_RARITY.Common, 1));
        Press(Keys.D2);
        Click("Look");
        Give(new Item(ITEM_TYPE.Belt, ITEM_RARITY.Epic, 0));
        Click("PutOn");
        Assert.Equal(ITEM_RARITY.Common, Hero.playerItems[(int)ITEM_TYPE.Ring]?.rare);
    }

    /// <summary>Whatever else it lacks, the piece comes out of the forge.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_blow_needs_neither_a_stage_nor_sparks_of_many_colours(int colours)
    {
        var sparks = new UISparkBurst { colorOverLife = [.. Enumerable.Repeat((0.5f, Color.Red), colours)] };
        var blow = new ForgeHitFx { playOnEnable = false, sparks = sparks };
        Scene.Add(Kit.Screen("Blow", ScreenLayer.Popups, Kit.Box("sparks").With(sparks)).With(new Group(), blow));
        var isDone = false;
        blow.Play(() => isDone = true);
        Game.Advance(3);
        Assert.True(isDone);
    }

    [Fact]
    public void A_ticket_becomes_the_piece_of_ones_choice()
    {
        ReceiveItemManager.Instance.AddPopUpItemQueue(ItemUniversalID.Select_Glove_Rare, 5);
        ReceiveItemManager.Instance.OpenItemReceivePopUp();
        Game.Advance(1);
        Press(Keys.Enter);
        Game.Advance(1);
        Assert.True(Assert.Single(Store.itemList).IsTicket);

        InventoryUI.Instance.ItemSlotFunction(Scene.All<ItemSlot>(withInactive: true)[0]);
        Game.Advance(0.5f);
        Assert.False(ItemSelectionManager.Instance.frameReward[4].Entity.Active); // gloves have four styles
        Game.Click("style 3");
        ReceiveItemManager.Instance.AddItemReward(ItemUniversalID.ITEM_UNIQUE, 1, false); // something late arrives from the store
        Game.Click("Accept");
        Game.Advance(1);
        Assert.Equal([(ITEM_RARITY.Unique, false), (ITEM_RARITY.Rare, false)], Store.itemList.Select(item => (item.rare, item.IsTicket)));
        Assert.Equal((ITEM_TYPE.Glove, 2), (Store.itemList[1].type, Store.itemList[1].itemStyle));
    }

    [Fact]
    public void With_nothing_to_put_on_the_same_key_opens_a_ticket_takes_the_first_piece_and_wears_it()
    {
        Give(new Item(ITEM_TYPE.Select_Armor_Rare, ITEM_RARITY.Rare, 0));
        Press(Keys.D2);
        for (var i = 0; i < 8 && Hero.playerItems[(int)ITEM_TYPE.Armor] is null; i++)
        {
            Press(Keys.A);
            Game.Advance(1);
        }
        Assert.Equal(ITEM_RARITY.Rare, Hero.playerItems[(int)ITEM_TYPE.Armor]?.rare);
    }

    /// <summary>The other pieces are lost by it.</summary>
    [Theory]
    [InlineData(0.15f)]
    [InlineData(0.35f)]
    public void Whoever_presses_on_takes_no_piece_that_he_has_not_seen(float between)
    {
        Give(new Item(ITEM_TYPE.Select_Armor_Rare, ITEM_RARITY.Rare, 0));
        Press(Keys.D2);
        Game.Advance(1);
        for (var seconds = 0f; seconds < 2; seconds += between)
        {
            Press(Keys.Enter);
            Game.Advance(between - 0.08f);
        }
        Assert.Equal((true, -1), (Assert.Single(Store.itemList).IsTicket, ItemSelectionManager.Instance.previousIndex));
        Game.Advance(1);
        Press(Keys.Enter); // marks the first
        Press(Keys.Enter);
        Assert.True(Assert.Single(Store.itemList).IsTicket);
        Game.Advance(0.7f);
        Press(Keys.Enter);
        Assert.False(Assert.Single(Store.itemList).IsTicket);
    }

    [Theory]
    [InlineData(0.15f)]
    [InlineData(0.5f)]
    public void Whoever_opens_a_worn_piece_by_two_presses_pays_for_no_upgrade(float between)
    {
        Give(new Item(ITEM_TYPE.Weapon, ITEM_RARITY.Rare, 2));
        (Hero.playerGold, Store.fragmentArray[0]) = (9000, 100);
        Press(Keys.D2);
        Game.Advance(1);
        Press(Keys.Enter);
        var slot = Scene.All<Button>().First(button => button.Name == "slot-weapon");
        slot.GetUp<MenuKeys>()!.Focus(slot);
        Press(Keys.Enter);
        Game.Advance(between - 0.08f);
        Press(Keys.Enter);
        Game.Advance(1);
        Assert.Equal((true, 0), (DisplayEquipment.Instance.panel.IsOpen, Store.itemLevel[0]));
        Press(Keys.Enter);
        Game.Advance(3);
        Assert.Equal(1, Store.itemLevel[0]);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 200, 1)]
    [InlineData(25, 5000, 30)]
    [InlineData(26, 5500, 30)]
    [InlineData(36, 11000, 50)]
    [InlineData(105, 425000, 500)]
    [InlineData(119, 663000, 1500)]
    [InlineData(121, 0, 0)]
    public void The_next_level_costs(int level, int gold, int material) =>
        Assert.Equal((gold, material), (Store.GetGoldCostUpgrade(level), Store.GetDeisgnCost(level)));

    /// <summary>Twelve kinds of gifts do nothing in a stage; all others can be found.</summary>
    [Fact]
    public void Every_gift_that_does_something_lies_on_a_piece() => Assert.Equal(119 - 12, Enumerable.Range(0, CharacterStats.Slots)
        .SelectMany(Store.GetItemData).SelectMany(style => style.itemInfo.itemBuff).Select(line => line.buffType).Distinct().Count());

    /// <summary>Some gifts count only once, and a kill calls the swords of only one element: such ones lie in one slot.</summary>
    [Fact]
    public void No_gift_does_nothing_beside_that_of_another_piece()
    {
        var gifts = Enumerable.Range(0, CharacterStats.Slots)
            .SelectMany(slot => Store.GetItemData(slot).SelectMany(style => style.itemInfo.itemBuff), (slot, line) => (slot, line));
        var shared = gifts.Where(gift => Sum(gift.line) == Sum(gift.line, gift.line))
            .GroupBy(gift => gift.line.buffType is >= ItemBuffType.GietQuaiHienKiemDoc and <= ItemBuffType.GietQuaiHienKiemBongToi
                ? ItemBuffType.GietQuaiHienKiemDoc : gift.line.buffType)
            .Where(kind => kind.DistinctBy(gift => gift.slot).Count() > 1).Select(kind => kind.Key);
        Assert.Empty(shared);

        static string Sum(params ItemBuff[] worn)
        {
            BuffTable.Count(Hero, worn);
            return string.Join(' ', typeof(CharacterStats).GetFields().Where(field => field.FieldType.IsPrimitive).Select(field => field.GetValue(Hero)));
        }
    }

    /// <summary>The fifth necklace, ring and talisman are only chosen.</summary>
    [Fact]
    public void Chance_gives_five_kinds_of_weapons_and_four_of_everything_else()
    {
        var drawn = Enumerable.Range(0, 2000).Select(_ => new Item(ITEM_RARITY.Common)).Select(item => (item.type, item.itemStyle)).Distinct();
        Assert.Equal([5, 4, 4, 4, 4, 4, 4, 4], drawn.GroupBy(item => item.type).OrderBy(slot => slot.Key).Select(slot => slot.Count()));
    }

    [Fact]
    public void A_touch_on_a_piece_opens_its_sheet_and_the_forge_marks_only_what_it_can_take()
    {
        Item ring = new(ITEM_TYPE.Ring, ITEM_RARITY.Rare, 1), other = new(ITEM_TYPE.Belt, ITEM_RARITY.Rare, 1);
        Give(other, ring, new Item(ITEM_TYPE.Ring, ITEM_RARITY.Rare, 1), new Item(ITEM_TYPE.Ring, ITEM_RARITY.Rare, 1));
        Press(Keys.D2);
        Assert.Equal((4, 0), Marks());
        Touch(ring);
        Click("PutOn");

        Click("Forge");
        Assert.Equal((0, 3), Marks());
        Assert.False(InventoryUI.Instance.forgeButton.Active);
        Touch(ring);
        Assert.Equal((0, 0), Marks());

        static (int Calls, int Forged) Marks() =>
            (Scene.All<ItemSlot>().Count(cell => cell.notiTick.Active), Scene.All<ItemSlot>().Count(cell => cell.canForgeIcon.Active));
    }

    /// <summary>The last piece is on, and the way out has the focus: jumping on must not lead into a stage.</summary>
    [Fact]
    public void Whoever_keeps_pressing_jump_stays_with_his_gear_until_he_leaves()
    {
        Give(new Item(ITEM_TYPE.Ring, ITEM_RARITY.Common, 1));
        Press(Keys.D2);
        Game.Advance(1);
        for (var press = 0; press < 5; press++)
        {
            Press(Keys.A);
            Game.Advance(0.5f);
        }
        Assert.NotNull(Hero.playerItems[(int)ITEM_TYPE.Ring]);
        Assert.Equal(MenuUIManager.Inventory, MenuUIManager.Instance.currentTab);
        Press(Keys.Enter);
        Assert.Equal(MenuUIManager.Home, MenuUIManager.Instance.currentTab);
    }

    [Fact]
    public void Four_hundred_pieces_open_at_once_and_each_can_be_reached()
    {
        Give([.. Enumerable.Range(0, 400).Select(_ => new Item(ITEM_RARITY.Common))]);
        Press(Keys.D2);
        var rows = Scene.First<RowList>()!;
        Assert.Equal(50, rows.Count);
        Press(Keys.Up); // from the strip below to the lowest row that can be seen
        Assert.Equal(0, rows.GetUp<ScrollView>()!.Content!.AnchoredPosition.Y, 1f);
        rows.GetUp<ScrollView>()!.Velocity = new Vector2(0, 50_000);
        Game.Advance(3);
        Assert.Contains(Scene.All<ItemSlot>(), cell => cell.itemIndex == 399);
    }

    private int BareHealth()
    {
        var glove = Hero.playerItems[(int)ITEM_TYPE.Glove]!;
        Hero.RemoveSwitchItem((int)ITEM_TYPE.Glove);
        var health = Hero.playerHP;
        Hero.EquipSwitchItem(glove);
        return health;
    }

    /// <summary>Touches its cell in the satchel.</summary>
    private void Touch(Item piece)
    {
        var cell = Scene.All<ItemSlot>().First(cell => cell.itemIcon.Entity.Active && Store.itemList[cell.itemIndex] == piece);
        Game.Tap(Canvas.ToScreen(cell.Need<Button>().Rect.CentreInWorld));
        Game.Advance(0.5f);
    }

    private static void Give(params Item[] items)
    {
        Store.itemList.AddRange(items);
        InventoryUI.Instance.RefreshInventory();
    }
}
