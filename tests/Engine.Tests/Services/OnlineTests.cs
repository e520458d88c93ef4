using System.Net;
using System.Text.Json.Nodes;

namespace Duskfable.Engine.Tests.Services;

public sealed class OnlineTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("duskfable-online-").FullName;

    public void Dispose()
    {
        Host.Current?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void What_a_new_database_begins_with_stays_where_it_is_also_when_it_is_broken()
    {
        var first = Path.Combine(App.ContentFolder, "data", "first-database.json");
        Directory.CreateDirectory(Path.GetDirectoryName(first)!);
        File.WriteAllText(first, "{ \"mails\": ");
        var host = Install("a");

        Online.Database.Set("mails/me", "Hello");
        host.Step(2);

        Assert.Contains(Log.Lines, line => line.Text.StartsWith(first, StringComparison.Ordinal));
        Assert.True(File.Exists(first));
        File.Delete(first);
    }

    [Fact]
    public void Two_installs_share_one_account_once_both_have_synchronised()
    {
        Install("a");
        SignIn();
        Online.Cloud.SetInt("gold", 7);
        Online.Cloud.SetString("name", "Én");
        Synchronise();
        Online.Cloud.SetInt("gold", 9); // never synchronised

        Install("b");
        SignIn();
        Assert.Equal(0, Online.Cloud.GetInt("gold"));
        Synchronise();
        Assert.Equal((7, "Én"), (Online.Cloud.GetInt("gold"), Online.Cloud.GetString("name")));
        Online.Cloud.Remove("name");
        Synchronise();

        Install("a");
        SignIn();
        Assert.Equal("Én", Online.Cloud.GetString("name")); // its own copy, until it asks
        Synchronise();
        Assert.False(Online.Cloud.Has("name"));
    }

    [Fact]
    public void Changes_wait_for_the_next_synchronisation_when_one_fails()
    {
        Install("a");
        SignIn();
        Online.Cloud.SetBool("flag", true);
        ((LocalCloudStore)Online.Cloud).Failure = "offline";
        Assert.False(Synchronise());
        ((LocalCloudStore)Online.Cloud).Failure = null;
        Assert.True(Synchronise());

        Install("b");
        SignIn();
        Synchronise();
        Assert.True(Online.Cloud.GetBool("flag"));
    }

    [Fact]
    public void An_account_that_can_be_read_but_not_written_is_enough_to_play()
    {
        var account = Path.Combine(_folder, "server", "player-1");
        Directory.CreateDirectory(account);
        File.WriteAllText(Path.Combine(account, "cloud.json"), """{"gold":7,"gems":1,"gold":8}"""); // somebody has edited it
        var obstacle = Directory.CreateDirectory(Path.Combine(account, "cloud.json.new"));
        Install("a");
        SignIn();
        Online.Cloud.SetInt("gems", 2);
        Assert.True(Synchronise());
        Assert.Equal((8, 2), (Online.Cloud.GetInt("gold"), Online.Cloud.GetInt("gems")));

        obstacle.Delete();
        Synchronise();
        Install("b");
        SignIn();
        Synchronise();
        Assert.Equal(2, Online.Cloud.GetInt("gems"));
    }

    /// <summary>Somebody has put files of other programs in their place.</summary>
    [Fact]
    public void Foreign_files_stop_no_service()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "a"));
        Directory.CreateDirectory(Path.Combine(_folder, "server"));
        File.WriteAllText(Path.Combine(_folder, "a", "cloud-copy.json"), """{"user":5,"values":{"gold":7}}""");
        File.WriteAllText(Path.Combine(_folder, "server", "orders.json"), """{"user":"me","1":null,"2":{"product":3},"3":{"product":"gems"}}""");
        var host = Install("a");
        SignIn();
        Assert.True(Synchronise());
        Assert.Equal(0, Online.Cloud.GetInt("gold"));

        IReadOnlyList<StoreOrder> pending = [];
        Online.Store.PurchasesFetched += (open, _) => pending = open;
        Online.Store.FetchPurchases();
        host.Step(2);
        Assert.Equal("gems", Assert.Single(pending).Products[0]);
    }

    [Fact]
    public void What_a_full_disk_does_not_take_has_not_happened()
    {
        var host = Install("a");
        var obstacles = new[] { "database.json.new", "orders.json.new" }.Select(name => Directory.CreateDirectory(Path.Combine(_folder, "server", name))).ToList();
        string? problem = null;
        var failed = 0;
        Online.Store.PurchaseFailed += _ => failed++;
        Online.Store.FetchProducts([new StoreProduct("gems", true)]);
        Online.Store.Buy("gems");
        Online.Database.Set("mails/1/claimed", true, error => problem = error);
        host.Step(2);
        Assert.NotNull(problem);
        Assert.Equal(1, failed);

        JsonNode? mails = null;
        Online.Database.Subscribe("mails/1/claimed", (value, _) => mails = value);
        host.Step(2);
        Assert.Null(mails);
        obstacles.ForEach(obstacle => obstacle.Delete());
    }

    [Fact]
    public void Delays_settle_the_order_of_answers_and_none_comes_inside_the_request()
    {
        var host = Install("a");
        var heard = new List<string>();
        ((LocalAccounts)Online.Accounts).Delay = 0.5f;
        Online.Accounts.SignIn("code-of-x", (user, _) => heard.Add(user!));
        ((LocalAccounts)Online.Accounts).Failure = "cancelled";
        ((LocalAccounts)Online.Accounts).Delay = 0.1f;
        Online.Accounts.SignIn("code-of-x", (_, error) => heard.Add(error!));

        Assert.Empty(heard);
        host.Advance(0.3f);
        Assert.Equal(["cancelled"], heard);
        host.Advance(0.3f);
        Assert.Equal(["cancelled", "x"], heard);
    }

    [Fact]
    public void A_listener_of_the_database_hears_the_present_value_and_every_change_below_it()
    {
        var host = Install("a");
        var heard = new List<string>();
        var listening = Online.Database.Subscribe("mails/me", (value, _) => heard.Add(value?.ToJsonString() ?? "none"));
        host.Step();
        Online.Database.Set("mails/me/1", new JsonObject { ["title"] = "Hello" });
        Online.Database.Set("mails/you/1", "other");
        Online.Database.Set("mails/me/1/read", true);
        host.Step(2);
        listening.Dispose();
        Online.Database.Set("mails/me", null);
        host.Step(2);

        Assert.Equal(["none", """{"1":{"title":"Hello"}}""", """{"1":{"title":"Hello","read":true}}"""], heard);
    }

    [Fact]
    public void An_order_that_was_not_confirmed_comes_again_after_a_restart()
    {
        var orders = new List<StoreOrder>();
        var host = Install("a");
        Online.Store.PurchasePending += orders.Add;
        Online.Store.FetchProducts([new StoreProduct("gems", true)]);
        Online.Store.Buy("gems");
        Online.Store.Buy("gems");
        host.Step(2);
        Assert.Equal(2, orders.Count);
        Online.Store.Confirm(orders[0]);

        host = Install("a");
        IReadOnlyList<StoreOrder> pending = [];
        Online.Store.PurchasesFetched += (open, _) => pending = open;
        Online.Store.FetchPurchases();
        host.Step(2);
        Assert.Equal(orders[1].TransactionId, Assert.Single(pending).TransactionId);
    }

    [Fact]
    public void An_advertisement_is_rewarded_when_it_was_watched_to_its_end()
    {
        var host = Install("a");
        var heard = new List<string>();
        var ads = Online.Advertisements;
        ads.Loaded += () => heard.Add("loaded");
        ads.Displayed += () => heard.Add("displayed");
        ads.Rewarded += reward => heard.Add(reward.Placement);
        ads.Closed += () => heard.Add("closed");
        ads.DisplayFailed += why => heard.Add(why);

        ads.Show("reborn");
        ads.Load();
        host.Step(2);
        ads.Show("reborn");
        Time.Scale = 0; // the game stands still meanwhile
        host.Advance(2);
        Assert.Equal(["nothing is loaded", "loaded", "displayed"], heard);
        host.Advance(2);
        Assert.Equal(["reborn", "closed"], heard[3..]);
        Assert.False(ads.Ready);
    }

    /// <summary>A card picked in the moment before the short play begins closes its board behind it.</summary>
    [Fact]
    public void The_game_stands_behind_an_advertisement_and_goes_on_whatever_closed_meanwhile()
    {
        var host = Install("a");
        Online.Advertisements.Load();
        host.Step(2);
        Time.Scale = 0;
        Online.Advertisements.Show("reroll");
        host.Step(5);
        Time.Scale = 1;
        var before = Time.Now;
        host.Advance(1);
        Assert.Equal(before, Time.Now);
        host.Advance(4);
        Assert.True(Time.Now > before);
    }

    [Fact]
    public void A_page_that_answers_with_an_error_is_told_apart_from_no_connection()
    {
        var host = Install("a");
        using var page = OpenPage(out var address);
        page.GetContextAsync().ContinueWith(asked =>
        {
            asked.Result.Response.StatusCode = 503;
            asked.Result.Response.AddHeader("X-Mood", "tired");
            asked.Result.Response.Close();
        });

        var broken = Online.Web.Send("HEAD", address, 6);
        var nobody = Online.Web.Send("GET", "http://127.0.0.1:1/", 6);
        var clock = Online.Web.Send("HEAD", "local:clock", 6);
        Assert.True(SpinWait.SpinUntil(() =>
        {
            host.Step();
            return broken.Done && nobody.Done && clock.Done;
        }, TimeSpan.FromSeconds(10)));

        Assert.Equal((503, "tired", false), (broken.Status, broken.Header("x-mood"), broken.ConnectionFailed));
        Assert.True(nobody.ConnectionFailed);
        Assert.NotNull(clock.Header("Date"));
    }

    /// <summary>A page of this machine, at a port that nobody uses.</summary>
    private static HttpListener OpenPage(out string address)
    {
        for (var port = 47_000; ; port++)
        {
            var page = new HttpListener();
            address = $"http://127.0.0.1:{port}/";
            page.Prefixes.Add(address);
            try
            {
                page.Start();
                return page;
            }
            catch (HttpListenerException) when (port < 48_000)
            {
                page.Close();
            }
        }
    }

    private Host Install(string name)
    {
        var host = new Host(new HostOptions { SaveFolder = Path.Combine(_folder, name) });
        Online.ServerFolder = Path.Combine(_folder, "server");
        return host;
    }

    private static void SignIn()
    {
        var changes = 0;
        Online.Cloud.UserChanged += (_, _) => changes++;
        Online.SignIn.SignIn(true);
        Host.Current!.Step(3);
        Assert.True(Online.SignIn.SignedIn);
        Assert.Equal(1, changes);
    }

    private static bool Synchronise()
    {
        bool? done = null;
        void Hear(bool success) => done = success;
        Online.Cloud.Synchronised += Hear;
        Online.Cloud.Synchronise();
        Host.Current!.Step(2);
        Online.Cloud.Synchronised -= Hear;
        return done!.Value;
    }
}
