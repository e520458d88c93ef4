namespace Duskfable.Game;

/// <summary>Finds out, once in a run, which copy of the save is the right one: this device's or the cloud's.</summary>
public partial class CloudSaving
{
    /// <summary>The two copies have been compared; this happens once in a run.</summary>
    private static bool reconciled;

    public void OnSynchronizeComplete(bool success)
    {
        Log.Info("[CloudSaving] Synchronize finished. Success = " + success);
        schedule.End();
        if (reconciled)
        {
            if (!success)
                schedule.Retry();
            Preferences.FlushLater();
        }
        else if (!success)
        {
            ShowLoginRetry("dong bo that bai");
        }
        else if (!Online.SignIn.SignedIn)
        {
            ShowLoginRetry("chua dang nhap");
        }
        else if (!GameTime.IsSynced)
        {
            ShowLoginRetry("chua lay duoc gio web");
        }
        else
        {
            FinishStartUp();
        }
    }

    /// <summary>One broken record must not lock the player out: each step stands for itself.</summary>
    private void FinishStartUp()
    {
        var changed = ReconcileWithCloud();
        if (!changed && CharacterStats.Instance != null)
            SafeRun("SyncStaminaWithTime", CharacterStats.Instance.SyncStaminaWithTime);
        SafeRun("LoadGameProgress", LoadGameProgress);
        SafeRun("InitNoAdsCount", InitNoAdsCount);
        SafeRun("ApplyPendingQuestCloudDeletes", ApplyPendingQuestCloudDeletes);
        SafeRun("PullQuestSaveFromCloud", PullQuestSaveFromCloud);

        firstSync = true;
        StartSync("sau doi chieu");
        schedule.WaitOnePeriod(Time.RealNow);
        ShowStartButtons();
        isInit = true;
    }

    /// <summary>Makes both copies one. True when this device's data changed.</summary>
    public bool ReconcileWithCloud()
    {
        var localRevision = Preferences.GetInt(SAVE_REVISION);
        var cloudRevision = Online.Cloud.GetInt(SAVE_REVISION);
        var fresh = Preferences.GetInt(LOCAL_FRESH) == 1;
        var cloudHasSave = Online.Cloud.GetBool(IS_FIRST_TIME_PLAY);
        var owner = GetCurrentOwnerHash();

        var ownerChanged = HasOwnerChanged(owner);
        if (ownerChanged)
        {
            WipeAccountLocalData();
            localRevision = 0;
            localTampered = false;
        }
        else if (!fresh && Preferences.GetInt(SIG_READY) == 0 && Online.Cloud.GetBool(CLOUD_SIG_MIGRATED))
        {
            localTampered = true; // somebody removed the mark that this install signs its save
        }
        if (cloudHasSave && !fresh && !ownerChanged && !IsCloudReadable())
        {
            Log.Warn("[CloudSaving] The cloud copy holds records that nobody can read, so this device's save stays and takes its place.");
            cloudHasSave = false;
        }

        var copies = new SaveComparison(localRevision, cloudRevision, cloudHasSave, fresh, ownerChanged, localTampered);
        if (copies.TakesCloud)
            Log.Warn(copies.ToString());
        else
            Log.Info(copies.ToString());

        if (!localTampered)
            SharePurchases();
        if (copies.TakesCloud)
            TakeCloudCopy(cloudRevision);
        else
            KeepLocalCopy(localRevision);

        var changed = copies.TakesCloud || ownerChanged;
        if (changed)
            ReloadProfile(ownerChanged);
        MarkReconciled(owner);
        return changed;
    }

    /// <summary>Are the cloud's records such as this game writes? A copy that isn't must not replace a good one, whatever its revision.</summary>
    private static bool IsCloudReadable()
    {
        try
        {
            return Json.Read<int[]>(Online.Cloud.GetString(GAME_PROGRESS_SAVE)) is { } stages && CanBeProgress(stages)
                && Json.Read<List<ItemSave>>(Online.Cloud.GetString(INVENTORY))?.Contains(null!) != true
                && Json.Read<int[]>(Online.Cloud.GetString(ITEM_LEVEL)) is null or { Length: CharacterStats.Slots }
                && Json.Read<int[]>(Online.Cloud.GetString(PLAYER_FRAGMENT)) is null or { Length: CharacterStats.Slots };
        }
        catch (FormatException)
        {
            return false;
        }
    }

    /// <summary>Copies every entry of the save from this device to the cloud.</summary>
    public static void PushAllLocalToCloud()
    {
        foreach (var (key, type) in KeyRegistry.Types)
        {
            if (Preferences.Has(key))
                Upload(key, type);
            else
                Online.Cloud.Remove(key);
        }
    }

    private static void Upload(string key, char type)
    {
        if (type == Flag)
            Online.Cloud.SetBool(key, IsSet(key));
        else if (type == Number)
            Online.Cloud.SetInt(key, Preferences.GetInt(key));
        else
            Online.Cloud.SetString(key, Preferences.GetString(key));
    }

    private static void Download(string key, char type)
    {
        if (type == Flag)
            Preferences.SetInt(key, Online.Cloud.GetBool(key) ? 1 : 0);
        else if (type == Number)
            Preferences.SetInt(key, Online.Cloud.GetInt(key));
        else
            Preferences.SetString(key, Online.Cloud.GetString(key) ?? "");
        Adopt(key, type);
    }

    /// <summary>Deletes what another account has left on this device. The file as it was stays beside the new one.</summary>
    public static void WipeAccountLocalData()
    {
        Preferences.KeepCopy();
        // The marks go first: should the game die halfway, what is left must not pass for a save of this revision.
        foreach (var mark in (ReadOnlySpan<string>)[SAVE_REVISION, NEW_GAMES, SIG_READY])
            Preferences.Delete(mark);
        ForgetLocalEntries();
        ForgetAllBut(KeptEntries.IsOfTheDevice);
        SafeRun("ResetCache", IAPReceiptGuard.ResetCache);
        dirty = false;
        Preferences.Flush();
    }

    private static bool HasOwnerChanged(string? owner)
    {
        if (owner == null)
        {
            Log.Warn("[CloudSaving] Khong lay duoc ma tai khoan; bo qua kiem tra doi tai khoan lan nay.");
            return false;
        }

        // One of another length was damaged, and is nobody's; so was one with a single other character.
        var stored = Preferences.GetString(OWNER_KEY);
        if (stored.Length != owner.Length || stored.Zip(owner).Count(pair => pair.First != pair.Second) < 2)
            return false;

        Log.Warn("[CloudSaving] Save tren may thuoc tai khoan khac -> xoa, dung du lieu cua tai khoan hien tai.");
        return true;
    }

    /// <summary>
    /// When a new game was begun on one side only, the other still has quests and much else of the old one, which the comparison of the copies
    /// leaves alone. After damage to the file nobody knows.
    /// </summary>
    private static bool IsSameGame => Preferences.Damaged || Preferences.GetInt(NEW_GAMES) == Online.Cloud.GetInt(NEW_GAMES);

    /// <summary>Forgets what is here, so that every read brings the cloud's value.</summary>
    private static void TakeCloudCopy(int cloudRevision)
    {
        if (!IsSameGame)
            ForgetGame();
        ForgetLocalEntries();
        Preferences.SetInt(SAVE_REVISION, cloudRevision);
        Preferences.SetInt(NEW_GAMES, Online.Cloud.GetInt(NEW_GAMES));
        dirty = false;
        cloudReady = true;
    }

    /// <summary>
    /// What was paid for belongs to the account, whichever copy knows of it: the other one learns it before one has to go. The receipts stay
    /// with the copy that holds the goods, or an order that comes again would bring nothing.
    /// </summary>
    private static void SharePurchases()
    {
        SharePasses();
        foreach (var key in KeptEntries.PaidFor)
        {
            if (!Preferences.Has(key) || key is IAPReceiptGuard.GRANTED_TX_KEY or BattlePass.PremiumOwned or BattlePass.SuperPremiumOwned or BATTLEPASS_SEASON_START)
                continue;
            var type = KeyRegistry.Types.GetValueOrDefault(key, Number);
            // The slot that was ordered may be the first one, which is 0.
            var counts = type == Text
                ? TimeOf(Preferences.GetString(key)) >= TimeOf(Online.Cloud.GetString(key))
                : Preferences.GetInt(key) != 0 || key == EquipmentPackageManager.OrderedSlot;
            if (counts)
                Upload(key, type);
            else
                Download(key, type);
        }
    }

    /// <summary>A pass takes its season along, and ends with it.</summary>
    private static void SharePasses()
    {
        string[] passes = [BattlePass.PremiumOwned, BattlePass.SuperPremiumOwned];
        var isOnHere = IsSeasonOn(Preferences.GetString(BATTLEPASS_SEASON_START));
        var isOnThere = IsSeasonOn(Online.Cloud.GetString(BATTLEPASS_SEASON_START));
        var here = isOnHere && Array.Exists(passes, IsSet);
        var there = isOnThere && Array.Exists(passes, Online.Cloud.GetBool);

        foreach (var pass in passes)
            if (here && (!there || IsSet(pass)))
                Upload(pass, Flag);
            else if (there)
                Download(pass, Flag);
        if (here && !there)
            Upload(BATTLEPASS_SEASON_START, Text);
        if (there && !here)
            Download(BATTLEPASS_SEASON_START, Text);

        // What was reached and taken in a season that is over is no part of this one: the menu begins it anew.
        if (here && !isOnThere)
            Online.Cloud.SetBool(IS_CHECK_FIRST_TIME_BATTLEPASS, false);
        if (there && !isOnHere)
            Preferences.SetInt(IS_CHECK_FIRST_TIME_BATTLEPASS, 0);
    }

    /// <summary>One without a beginning begins when the pass is opened.</summary>
    private static bool IsSeasonOn(string? start) =>
        TimeOf(start) is var begun && (begun == DateTime.MinValue || GameTime.Now < begun.AddDays(BattlePass.SEASON_DURATION_DAYS));

    private static DateTime TimeOf(string? text) => GameTime.ParseSavedOr(text, DateTime.MinValue);

    private static void KeepLocalCopy(int localRevision)
    {
        cloudReady = true;
        if (!IsSameGame)
            ForgetGameInCloud();
        PushAllLocalToCloud();
        Online.Cloud.SetInt(SAVE_REVISION, localRevision);
        Online.Cloud.SetInt(NEW_GAMES, Preferences.GetInt(NEW_GAMES));
    }

    private static void ForgetLocalEntries()
    {
        foreach (var key in KeyRegistry.Types.Keys)
            DeleteLocalKey(key);
        foreach (var key in Signatures.ProtectedKeys)
            DeleteLocalKey(key);
        KeyRegistry.Clear();
    }

    private static void ReloadProfile(bool ownerChanged)
    {
        var profile = CharacterStats.Instance;
        if (profile == null)
            return;

        // A new profile keeps its keys, and these are somebody else's.
        if (ownerChanged)
            profile.totalDailyChestKey = profile.totalWeeklyChestKey = 0;
        SafeRun("InitPlayerStats", profile.InitPlayerStats);
    }

    private static void MarkReconciled(string? owner)
    {
        reconciled = true;
        Preferences.SetInt(SYNCED_ONCE, 1);
        Preferences.Delete(LOCAL_FRESH);
        if (owner != null)
            Preferences.SetString(OWNER_KEY, owner);
        if (GetSigKey() != null)
        {
            SignAllProtected();
            Preferences.SetInt(SIG_READY, 1);
            Online.Cloud.SetBool(CLOUD_SIG_MIGRATED, true);
        }
        localTampered = false;
    }
}
