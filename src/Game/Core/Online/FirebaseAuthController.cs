namespace Duskfable.Game;

/// <summary>Turns the platform's sign-in into an account of the game's own backend.</summary>
public partial class FirebaseAuthController : Component
{
    private const string Available = "Available";

    public static FirebaseAuthController Instance { get => field.Alive()!; private set; }

    private bool _isFirebaseReady;
    /// <summary>A code that came before the backend was ready.</summary>
    private string _pendingServerAuthCode = "";

    /// <summary>Empty until the player is known.</summary>
    public string CurrentUserId = "";

    public event Action<string>? OnLoginSuccess;

    protected override void Created() => Instance = this.StaysUnless(Instance);

    protected override void Started()
    {
        Online.Accounts.Prepare(OnPrepared);
        Online.SignIn.StatusChanged += OnAuthStatusChange;
    }

    protected override void Destroyed() => Online.SignIn.StatusChanged -= OnAuthStatusChange;

    public void AuthenticateWithFirebase(string serverAuthCode)
    {
        Log.Info("[Auth] Dang doi Token tu Google Play sang Firebase...");
        Online.Accounts.SignIn(serverAuthCode, OnSignedIn);
    }

    private void OnPrepared(string status)
    {
        if (status != Available)
        {
            Log.Error("[Firebase] Khoi tao that bai: " + status);
            return;
        }

        _isFirebaseReady = true;
        Log.Info("[Firebase] Khoi tao thanh cong.");
        if (_pendingServerAuthCode.Length == 0)
            return;

        Log.Info("[Firebase] Tu dong lay AuthCode tu hang cho...");
        AuthenticateWithFirebase(_pendingServerAuthCode);
        _pendingServerAuthCode = "";
    }

    private void OnAuthStatusChange(SignInStatus status, string? error)
    {
        if (error != null)
            Log.Error("[PlayGames] Dang nhap Google Play that bai: " + error);

        if (status != SignInStatus.Authenticated)
        {
            Log.Warn("[PlayGames] Trang thai dang nhap thay doi nhung chua Authenticated: " + status);
            return;
        }

        Log.Info("[PlayGames] Google Play Services dang nhap thanh cong! Dang lay Server Auth Code...");
        Online.SignIn.RequestServerCode(OnServerCode);
    }

    private void OnServerCode(string? code, string? error)
    {
        if (error != null || code == null)
        {
            Log.Error("[PlayGames] Khong the tai Server Credentials: " + (error ?? "Unknown error"));
        }
        else if (code.Length == 0)
        {
            Log.Error("[PlayGames] ServerAuthCode tra ve bi rong (null)!");
        }
        else if (_isFirebaseReady)
        {
            AuthenticateWithFirebase(code);
        }
        else
        {
            Log.Warn("[Firebase] Chưa sẵn sàng. Đã đưa AuthCode vào hàng đợi.");
            _pendingServerAuthCode = code;
        }
    }

    private void OnSignedIn(string? userId, string? error)
    {
        if (error != null || userId == null)
        {
            Log.Error("[Auth] Dang nhap Firebase that bai: " + error);
            return;
        }

        CurrentUserId = userId;
        Log.Info("[Auth] Xac thuc Google Play tren Firebase thanh cong! ID: " + userId);
        OnLoginSuccess?.Invoke(userId);
    }
}
