using System.Security.Cryptography;
using System.Text;

namespace Wickward.Game;

/// <summary>The seal of the bundles. It hides the floors from a casual look into the folder, and is no protection.</summary>
public static class EncryptedBundleUtils
{
    /// <summary>Opens sealed bytes, or seals open ones, in place.</summary>
    public static byte[] DecryptXOR(byte[] data) => DecryptXOR(data, ConfigObject.Load<BundleConfigObject>().applicationIdentifier);

    public static byte[] DecryptXOR(byte[] data, string applicationIdentifier)
    {
        var key = Encoding.UTF8.GetBytes(Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(applicationIdentifier))));
        for (var i = 0; i < data.Length; i++) data[i] ^= key[i % key.Length];
        return data;
    }
}
